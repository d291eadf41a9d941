import { deleteImageFromList, deleteMultipleMediasFromAssignment } from '../../../actions/cleaningImages';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useT } from '../../../hooks/useT';
import { showAlert } from '../../../platform/alert';
import { updateCleaningImagesPreview } from '../../../reducers/project';
import { useAppDispatch } from '../../../reducers/store';
import type { StoredMedia } from '../../../services/job';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';
import { selectionTexts } from './selectionTexts';
import type { useMediaSelection } from './useMediaSelection';

type Selection = ReturnType<typeof useMediaSelection>;

export function useDeleteMedia(assignmentId: number | null, images: readonly StoredMedia[]) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { openModal } = useGenericModal();

  const deleteOne = async (media: StoredMedia) => {
    const answer = await showAlert({
      title: t('editProjectScreen.cleaningImages.deleteImage'),
      message: t('areYouSure'),
      buttons: [
        { id: 'cancel', label: t('cancel'), style: 'cancel' },
        { id: 'delete', label: t('delete'), style: 'destructive' },
      ],
    });
    if (answer !== 'delete') return;
    await dispatch(deleteImageFromList(media)).catch((error) => {
      logError(error);
      showSnackbar({ type: 'error', message: t('editProjectScreen.cleaningImages.problemDeletingImage') });
    });
  };

  const deleteSelectedMedias = async ({ selectedMedias, cancelSelectMode }: Selection) => {
    cancelSelectMode();
    await dispatch(deleteMultipleMediasFromAssignment([...selectedMedias]));
    const left = images.filter(({ id }) => !selectedMedias.includes(id));
    const previewImages = left.map(({ id, url, thumbnail }) => ({ id, small: thumbnail ?? url, full: url }));
    if (assignmentId) dispatch(updateCleaningImagesPreview(previewImages, assignmentId));
  };

  return {
    deleteOne,
    askToDelete: (selection: Selection) => {
      const selected = images.filter(({ id }) => selection.selectedMedias.includes(id));
      if (selected.length === 0) return showSnackbar({ type: 'error', message: t('imageVideoUpload.errorMessage2') });
      openModal({
        title: t(selectionTexts(selected).question, { count: selected.length }),
        buttons: [
          { label: t('buttons.cancel'), textProps: { color: 'gray' }, action: selection.cancelSelectMode },
          {
            label: t('buttons.yesDelete'),
            textProps: { color: 'red' },
            testId: 'cleaning-images-confirm-delete',
            action: () => deleteSelectedMedias(selection).catch(logError),
          },
        ],
      });
    },
  };
}
