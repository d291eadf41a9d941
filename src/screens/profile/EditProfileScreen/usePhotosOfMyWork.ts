import { useEffect, useEffectEvent, useState } from 'react';
import { loadMarketplaceApplication } from '../../../actions/application';
import { addPhotoOfMyWork, deletePhotoOfMyWork, fetchPhotosOfMyWork } from '../../../actions/profile';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useRouteParams } from '../../../hooks/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { WorkPhoto } from '../../../services/contractor';
import { logError } from '../../../utils/logError';
import { checkWorkPhoto, WORK_PHOTOS_STATUSES } from '../../../utils/workPhotos';

/** Result of `UploadBeforeAfterPhotosScreen`. */
export type BeforeAfterPhoto = { beforePhoto: string; afterPhoto: string };

export function usePhotosOfMyWork() {
  const dispatch = useAppDispatch();
  const { photosOfMyWork, marketplaceApplicationId, aggredToPhotosOfMyWorkTerms: hasAgreed } = useAppSelector((state) => state.contractor);
  const { beforeAfterPhoto } = useRouteParams<'EditProfileScreen'>() ?? {};
  const [errors, setErrors] = useState({ isTooHeavy: false, isTooSmall: false });
  const [hasFailed, setHasFailed] = useState(false);
  const [isReadingGuidelines, setIsReadingGuidelines] = useState(false);
  /** Action to run once the cleaner has agreed to the guidelines. */
  const [wanted, setWanted] = useState<{ run: () => void }>();

  const load = async () => {
    setHasFailed(false);
    // With `[]`, new photos that aren't uploaded yet stay in the list.
    await dispatch(fetchPhotosOfMyWork([])).catch((error) => {
      logError(error);
      setHasFailed(true);
    });
  };
  // The profile screen has already loaded the photos, unless that failed or there are none.
  useMountEffect(() => {
    if (!photosOfMyWork.some(({ id }) => id)) load();
  });

  // The cleaner's agreement to the guidelines is part of the marketplace application.
  useMountEffect(() => {
    if (marketplaceApplicationId === null) dispatch(loadMarketplaceApplication()).catch(logError);
  });

  const addPhoto = async (photo: WorkPhoto) => {
    const { photoUrl, beforeUrl } = photo;
    for (const uri of beforeUrl ? [photoUrl, beforeUrl] : [photoUrl]) {
      const found = await checkWorkPhoto(uri);
      setErrors(found);
      if (found.isTooHeavy || found.isTooSmall) return;
    }
    await dispatch(addPhotoOfMyWork(photo));
  };

  const removePhoto = async (photo: WorkPhoto) => {
    try {
      await dispatch(deletePhotoOfMyWork(photo));
    } catch (error) {
      logError(error);
      // Only the response may have been lost. Then the photo is gone from the reloaded list.
      await dispatch(fetchPhotosOfMyWork([])).catch(logError);
    }
  };

  const addPair = useEffectEvent(() => {
    if (beforeAfterPhoto) addPhoto({ beforeUrl: beforeAfterPhoto.beforePhoto, photoUrl: beforeAfterPhoto.afterPhoto });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs for each new pair of photos
  useEffect(() => addPair(), [beforeAfterPhoto]);

  return {
    errors,
    approved: photosOfMyWork.filter(({ statusId }) => statusId === WORK_PHOTOS_STATUSES.APPROVED),
    pending: photosOfMyWork.filter(({ statusId }) => statusId === WORK_PHOTOS_STATUSES.PENDING),
    reload: hasFailed ? load : undefined,
    addPhoto,
    removePhoto,
    isReadingGuidelines,
    closeGuidelines: () => setIsReadingGuidelines(false),
    /** Does nothing once the cleaner has agreed to the guidelines. */
    openGuidelines: () => {
      setWanted(undefined);
      setIsReadingGuidelines(!hasAgreed);
    },
    goOn: () => wanted?.run(),
    /** Calls `run` immediately, or after the cleaner has agreed to the guidelines. */
    afterAgreement: (run: () => void) => {
      if (hasAgreed) return run();
      setWanted({ run });
      setIsReadingGuidelines(true);
    },
  };
}
