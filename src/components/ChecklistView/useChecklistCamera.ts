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

/** How long a dialog needs to leave the screen before the camera can open. */
const PAUSE = 1000;

/** The way from an item of a job's checklist to the camera, and from the camera to the item. */
export function useChecklistCamera(projectId: number) {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { openModal, closeModal } = useGenericModal();
  const { openCameraPermissionsModal } = useMediaPermissionsModal();
  const [showZelmoCamera, setShowZelmoCamera] = useState(false);
  const [photoRequiredDialogAppearedOnce, setPhotoRequiredDialogAppearedOnce] = useState(false);

  /** Gives whether the camera has opened. */
  const launch = async (item: ChecklistItemRecord) => {
    // An item may get a video too, whose sound needs the microphone.
    const access = [await permissions.camera.request(), await permissions.microphone.request()];
    if (access.includes('denied')) await openCameraPermissionsModal();
    // The cleaner may have left meanwhile.
    if (access.some((status) => status !== 'granted') || !navigation.isFocused()) return false;
    setPhotoRequiredDialogAppearedOnce(true);
    navigate('CameraFullscreenScreen', {
      setShowZelmoCamera,
      postProcessImage: (image: PreparedImage) => dispatch(addImageToChecklistItem(projectId, item, image)).catch(logError),
      postProcessVideo: (video: VideoRecord) => dispatch(addVideoToChecklistItem(projectId, item, video)).catch(logError),
    });
    return true;
  };

  /** One press opens one camera: its buttons rest from here on until it has gone, or didn't open. */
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
    /** The first photo of a visit comes with an explanation. */
    takeRequiredPhoto: (item: ChecklistItemRecord) => (photoRequiredDialogAppearedOnce ? launchCamera(item) : openPhotoRequiredModal(item)),
  };
}
