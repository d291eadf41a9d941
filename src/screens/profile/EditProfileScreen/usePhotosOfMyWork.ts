import { useEffect, useEffectEvent, useState } from 'react';
import { loadMarketplaceApplication } from '../../../actions/application';
import { addPhotoOfMyWork, deletePhotoOfMyWork, fetchPhotosOfMyWork } from '../../../actions/profile';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useRouteParams } from '../../../hooks/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import type { WorkPhoto } from '../../../services/contractor';
import { logError } from '../../../utils/logError';
import { checkWorkPhoto, WORK_PHOTOS_STATUSES } from '../../../utils/workPhotos';

/** What the screen for pairs of photos brings back. */
export type BeforeAfterPhoto = { beforePhoto: string; afterPhoto: string };

/** The photos that hosts see, those that wait, and the ways to more and fewer of them. */
export function usePhotosOfMyWork() {
  const dispatch = useAppDispatch();
  const { photosOfMyWork, marketplaceApplicationId, aggredToPhotosOfMyWorkTerms: hasAgreed } = useAppSelector((state) => state.contractor);
  const { beforeAfterPhoto } = useRouteParams<'EditProfileScreen'>() ?? {};
  const [errors, setErrors] = useState({ isTooHeavy: false, isTooSmall: false });
  const [hasFailed, setHasFailed] = useState(false);
  const [isReadingGuidelines, setIsReadingGuidelines] = useState(false);
  /** What the cleaner wanted to do when the guidelines came first. */
  const [wanted, setWanted] = useState<{ run: () => void }>();

  const load = async () => {
    setHasFailed(false);
    // The new ones stay.
    await dispatch(fetchPhotosOfMyWork([])).catch((error) => {
      logError(error);
      setHasFailed(true);
    });
  };
  // The profile beneath has loaded them, unless that failed or there are none.
  useMountEffect(() => {
    if (!photosOfMyWork.some(({ id }) => id)) load();
  });

  // Only the application tells whether the cleaner has agreed to the guidelines.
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
      // Only the answer may have got lost.
      await dispatch(fetchPhotosOfMyWork([])).catch(logError);
    }
  };

  const addPair = useEffectEvent(() => {
    if (beforeAfterPhoto) addPhoto({ beforeUrl: beforeAfterPhoto.beforePhoto, photoUrl: beforeAfterPhoto.afterPhoto });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever a pair comes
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
    openGuidelines: () => {
      setWanted(undefined);
      setIsReadingGuidelines(!hasAgreed);
    },
    goOn: () => wanted?.run(),
    /** Does it at once, or after the cleaner has agreed to the guidelines. */
    afterAgreement: (run: () => void) => {
      if (hasAgreed) return run();
      setWanted({ run });
      setIsReadingGuidelines(true);
    },
  };
}
