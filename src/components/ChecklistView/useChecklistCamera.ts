import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { addImageToChecklistItem, addVideoToChecklistItem } from '../../actions/checklist';
import { useGenericModal } from '../../hooks/useGenericModal';
import { useMediaPermissionsModal } from '../../hooks/useMediaPermissionsModal';
import { useT } from '../../hooks/useT';
import { permissions } from '../../platform/permissions';
import { useAppDispatch } from '../../reducers/store';
import type { ChecklistItemRecord } from '../../services/job';
import { logError } from '../../utils/logError';
import type { VideoRecord } from '../../utils/media/compressVideo';
import type { PreparedImage } from '../../utils/media/processImage';
import { navigate } from '../../utils/navigation';
import { wait } from '../../utils/timing';
import { ChecklistDetailsTestIDs as ids } from './testIds';

/** Time in milliseconds that a dialog needs to close before the camera can open. */
const PAUSE = 1000;

/** Opens the camera for a checklist item, and adds the photos and videos to the item. */
export function useChecklistCamera(projectId: number) {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();
  const { openCameraPermissionsModal } = useMediaPermissionsModal();
  const [showZelmoCamera, setShowZelmoCamera] = useState(false);
  const [photoRequiredDialogAppearedOnce, setPhotoRequiredDialogAppearedOnce] = useState(false);

  /** Returns whether the camera was opened. */
  const launch = async (item: ChecklistItemRecord) => {
    // The cleaner may also record a video, which needs the microphone for its sound.
    const access = [await permissions.camera.request(), await permissions.microphone.request()];
    if (access.includes('denied')) await openCameraPermissionsModal();
    // The cleaner may have left the screen before the permissions were granted.
    if (access.some((status) => status !== 'granted') || !navigation.isFocused()) return false;
    setPhotoRequiredDialogAppearedOnce(true);
    navigate('CameraFullscreenScreen', {
      setShowZelmoCamera,
      postProcessImage: (image: PreparedImage) => dispatch(addImageToChecklistItem(projectId, item, image)).catch(logError),
      postProcessVideo: (video: VideoRecord) => dispatch(addVideoToChecklistItem(projectId, item, video)).catch(logError),
    });
    return true;
  };

  /** Opens the camera once: its buttons stay disabled until it has closed or failed to open. */
  const launchCamera = async (item: ChecklistItemRecord) => {
    if (showZelmoCamera) return;
    setShowZelmoCamera(true);
    const isOpen = await launch(item).catch(logError);
    if (!isOpen) setShowZelmoCamera(false);
  };

  const launchCameraAfterModal = async (item: ChecklistItemRecord) => {
    await wait(PAUSE);
    if (navigation.isFocused()) await launchCamera(item);
  };

  const openPhotoRequiredModal = (item: ChecklistItemRecord) =>
    openModal({
      title: t('editProjectScreen.checklist.photoRequired'),
      description: t('editProjectScreen.checklist.pleaseAddAPhoto'),
      buttons: [
        {
          label: t('buttons.cancel'),
          textProps: { color: 'text' },
          testId: ids.PROTO_REQUIRED_MODAL_BUTTON_CANCEL,
          action: closeModal,
        },
        {
          label: t('imageVideoUpload.checklist.addItem'),
          textProps: { color: 'main' },
          testId: ids.PROTO_REQUIRED_MODAL_BUTTON_TAKE_PHOTO,
          action: () => {
            closeModal();
            launchCameraAfterModal(item);
          },
        },
      ],
    });

  return {
    showZelmoCamera,
    launchCamera,
    launchCameraAfterModal,
    /** Until the camera was opened once on this screen, a dialog first explains that the photo is required. */
    takeRequiredPhoto: (item: ChecklistItemRecord) => (photoRequiredDialogAppearedOnce ? launchCamera(item) : openPhotoRequiredModal(item)),
  };
}
