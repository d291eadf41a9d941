import { links } from '../platform/links';
import { permissions } from '../platform/permissions';
import { useGenericModal } from './useGenericModal';
import { useT } from './useT';

/** After a refusal: dialogs that say which access is missing and lead to the phone's settings. Without one they stay closed. */
export function useMediaPermissionsModal() {
  const t = useT();
  const { openModal, closeModal } = useGenericModal();

  const ok = { label: t('ok'), textProps: { color: 'main' }, action: closeModal };
  const cancel = { label: t('buttons.cancel'), textProps: { color: 'text' }, action: closeModal };
  const openSettings = {
    label: t('buttons.openSettings'),
    textProps: { color: 'main' },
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
    const isMicrophoneDenied = shouldCheckRecordAudioPermission && (await permissions.microphone.request()) === 'denied';
    if (isCameraDenied) explain(isMicrophoneDenied ? 'cameraAndMic' : 'camera');
    else if (isMicrophoneDenied) explain('microphone');
  };

  const openMediaLibraryPermissionsModal = async () => {
    if ((await permissions.photoLibrary.request()) === 'denied') explain('library');
  };

  return { openCameraPermissionsModal, openMediaLibraryPermissionsModal };
}
