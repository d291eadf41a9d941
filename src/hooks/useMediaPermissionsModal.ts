/*
 * Requests a permission, and opens the shared dialog only if the answer is 'denied'. Both returned
 * functions pass the kind of access to `explain`, which derives the texts from it and picks the
 * buttons by whether the platform has settings to open.
 */
import { links } from '../platform/links';
import { permissions } from '../platform/permissions';
import { useGenericModal } from './useGenericModal';
import { useT } from './useT';

/** Returns functions that request access to the camera or the photo library, and explain a refusal in a dialog. */
export function useMediaPermissionsModal() {
  const t = useT();
  const { openModal, closeModal } = useGenericModal();

  const ok = { label: t('ok'), textProps: { color: 'main' }, action: closeModal };
  const cancel = { label: t('buttons.cancel'), textProps: { color: 'text' }, action: closeModal };
  const openSettings = {
    label: t('buttons.openSettings'),
    textProps: { color: 'main' },
    // The dialog closes once the settings call has resolved; if that call rejects, it stays open.
    action: async () => {
      await links.openSettings();
      closeModal();
    },
  };

  const explain = (access: 'cameraAndMic' | 'camera' | 'microphone' | 'library') =>
    openModal({
      title: t(`allowMobilePermissionsModal.${access}.title`),
      description: t(`allowMobilePermissionsModal.${access}.description`),
      buttons: links.hasSettings ? [cancel, openSettings] : [ok],
    });

  const openCameraPermissionsModal = async ({ shouldCheckRecordAudioPermission = true } = {}) => {
    const isCameraDenied = (await permissions.camera.request()) === 'denied';
    // The requests run one after the other, so the microphone is asked about only when the camera
    // has been answered. With the check switched off, `&&` skips the request entirely.
    const isMicrophoneDenied = shouldCheckRecordAudioPermission && (await permissions.microphone.request()) === 'denied';
    if (isCameraDenied) explain(isMicrophoneDenied ? 'cameraAndMic' : 'camera');
    else if (isMicrophoneDenied) explain('microphone');
  };

  const openMediaLibraryPermissionsModal = async () => {
    if ((await permissions.photoLibrary.request()) === 'denied') explain('library');
  };

  return { openCameraPermissionsModal, openMediaLibraryPermissionsModal };
}
