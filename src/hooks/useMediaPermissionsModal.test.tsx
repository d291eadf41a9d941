/*
 * Feeds the hook mocked permission answers and reads the resulting dialog from the real modal
 * provider. The cases check which refusal is explained, and which buttons the dialog offers.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { links } from '../platform/links';
import { permissions } from '../platform/permissions';
import { GenericModalProvider } from '../providers/GenericModalProvider';
import { useGenericModal } from './useGenericModal';
import { useMediaPermissionsModal } from './useMediaPermissionsModal';

jest.mock('../platform/permissions', () => ({ permissions: { camera: { request: jest.fn() }, microphone: { request: jest.fn() } } }));
// Translations return their key, so the expected titles are keys and don't depend on the wording.
jest.mock('./useT', () => ({ useT: () => (key: string) => key }));

const camera = jest.mocked(permissions.camera.request);
const microphone = jest.mocked(permissions.microphone.request);
const wrapper = ({ children }: { children: ReactNode }) => <GenericModalProvider>{children}</GenericModalProvider>;
/**
 * Both hooks run in one component under one provider, so `modalProps` shows what the permission
 * functions have opened.
 */
const start = () => renderHook(() => ({ ...useMediaPermissionsModal(), ...useGenericModal() }), { wrapper }).result;

// Only 'denied' counts as a refusal. In the third case the undetermined camera is ignored and the
// microphone alone is named; in the last case no dialog opens, so the title stays undefined.
test.each([
  ['denied', 'denied', 'allowMobilePermissionsModal.cameraAndMic.title'],
  ['denied', 'granted', 'allowMobilePermissionsModal.camera.title'],
  ['undetermined', 'denied', 'allowMobilePermissionsModal.microphone.title'],
  ['granted', 'undetermined', undefined],
] as const)('with the camera %s and the microphone %s, the dialog title is %s', async (cameraStatus, microphoneStatus, title) => {
  camera.mockResolvedValue(cameraStatus);
  microphone.mockResolvedValue(microphoneStatus);
  const modal = start();
  await act(() => modal.current.openCameraPermissionsModal());
  expect(modal.current.modalProps.title).toBe(title);
});

test('photos need no microphone access; the dialog opens the settings and closes, or has one button if there are none', async () => {
  const openSettings = jest.spyOn(links, 'openSettings').mockResolvedValue();
  camera.mockResolvedValue('denied');
  // Calls recorded by the cases above would otherwise break the check that the microphone isn't
  // requested.
  microphone.mockClear();
  const modal = start();
  await act(() => modal.current.openCameraPermissionsModal({ shouldCheckRecordAudioPermission: false }));
  expect(microphone).not.toHaveBeenCalled();

  // Index 1 is the settings button, as cancel comes first.
  await act(async () => modal.current.modalProps.buttons?.[1]?.action?.());
  expect(openSettings).toHaveBeenCalled();
  expect(modal.current.modalProps.show).toBe(false);

  // The hook reads `hasSettings` each time it opens a dialog, so the new value applies without
  // rendering again.
  jest.replaceProperty(links, 'hasSettings', false);
  await act(() => modal.current.openCameraPermissionsModal({ shouldCheckRecordAudioPermission: false }));
  expect(modal.current.modalProps.buttons).toHaveLength(1);
});
