import { useEffect, useEffectEvent } from 'react';
import { addImageToList, addVideoTolist } from '../../../actions/cleaningImages';
import { useT } from '../../../hooks/useT';
import { showAlert } from '../../../platform/alert';
import { useAppDispatch } from '../../../reducers/store';
import { UploadError } from '../../../services/uploadMedia';
import type { VideoRecord } from '../../../utils/media/compressVideo';
import type { PreparedImage } from '../../../utils/media/processImage';
import { showSnackbar } from '../../../utils/snackbar';

/** Uploads photos and videos in the background. */
export function useAddMedia(assignmentId: number | null, imagesSelected?: readonly PreparedImage[]) {
  const t = useT();
  const dispatch = useAppDispatch();

  const addImage = async (image: PreparedImage) => {
    if (!assignmentId) return;
    try {
      await dispatch(addImageToList(assignmentId, image));
    } catch (error) {
      const isRefused = error instanceof UploadError && error.status === 500;
      const message = t('editProjectScreen.cleaningImages.problemUploadingImage');
      showSnackbar({
        type: 'error',
        message: isRefused ? `${message} ${t('editProjectScreen.cleaningImages.makeSureImageIsValid')}` : message,
      });
    }
  };

  const addSelected = useEffectEvent(() => {
    if (!imagesSelected) return;
    for (const image of imagesSelected) addImage(image);
    showAlert({
      title: t('editProjectScreen.cleaningImages.photosUploading'),
      message: t('editProjectScreen.cleaningImages.feelFree'),
      buttons: [{ id: 'ok', label: t('ok').toUpperCase() }],
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run once per selection
  useEffect(() => addSelected(), [imagesSelected]);

  return {
    addImage,
    addVideo: (video: VideoRecord) => {
      if (assignmentId) dispatch(addVideoTolist(assignmentId, video));
    },
  };
}
