import { setScoreMetrics, updateScoreStatus } from '../reducers/cleanerProfile';
import { setPhotosOfMyWork, updatePendingProfileChanges, updateProfile, updateServiceAreas } from '../reducers/contractor';
import type { AppThunk } from '../reducers/store';
import { fetchContractorData, type WorkPhoto } from '../services/contractor';
import { fetchScoreMetrics } from '../services/profile';
import { type ProfileUpdateAnswer, type ProfileValues, saveProfile } from '../services/profileUpdate';
import { deleteWorkPhoto, fetchWorkPhotos } from '../services/workPhotos';
import { logError } from '../utils/logError';
import { sendOnce } from '../utils/sendOnce';
import { countWorkPhotos, MAX_WORK_PHOTOS, WORK_PHOTOS_STATUSES } from '../utils/workPhotos';

/** Loads how well the cleaner does on the marketplace. After a failure the former figures stay. */
export const setCleanerProfile = (): AppThunk => async (dispatch, getState) => {
  dispatch(updateScoreStatus('loading'));
  try {
    dispatch(setScoreMetrics(await fetchScoreMetrics(getState().contractor.id)));
  } catch (error) {
    logError(error);
    dispatch(updateScoreStatus('failed'));
  }
};

/** Changes of a marketplace profile show only after their review. Its new photos may not arrive twice. */
export const requestProfileUpdate =
  (values: ProfileValues, force = false): AppThunk<ProfileUpdateAnswer> =>
  async (dispatch, getState) => {
    const { photosOfMyWork: sent = [] } = values;
    const { hasPendingProfileChanges } = getState().contractor;
    const findRequest = async (): Promise<ProfileUpdateAnswer | false> => {
      if (hasPendingProfileChanges) return false;
      const { has_pending_profile_changes: isTaken, service_areas } = await fetchContractorData();
      return isTaken && { service_areas: service_areas ?? undefined };
    };
    const answer = await sendOnce(`profile ${JSON.stringify(values)}`, () => saveProfile(values, force), findRequest);
    await dispatch(fetchPhotosOfMyWork(sent)).catch((error) => {
      logError(error);
      // They are saved: left in the list they would be sent again.
      dispatch(setPhotosOfMyWork(without(getState().contractor.photosOfMyWork, sent)));
    });
    if (values.isMarketplaceContractor) dispatch(updatePendingProfileChanges(true));
    else {
      const [area] = values.serviceAreas;
      const { contractor } = getState();
      dispatch(updateProfile({ ...contractor, ...values, ...(area && { ...area, streetAddress: area.street }) }));
      // The editor starts from the stored area: the former address would be saved again.
      dispatch(updateServiceAreas(contractor.serviceAreas.map((stored) => ({ ...stored, ...area }))));
    }
    if (answer.service_areas) dispatch(updateServiceAreas(answer.service_areas));
    return answer;
  };

/** Loads the stored photos in place of those `known` so far. What the cleaner adds meanwhile stays. */
export const fetchPhotosOfMyWork =
  (known?: WorkPhoto[]): AppThunk =>
  async (dispatch, getState) => {
    const { id, photosOfMyWork } = getState().contractor;
    const stored = await fetchWorkPhotos(Number(id));
    const added = without(getState().contractor.photosOfMyWork, known ?? photosOfMyWork).filter((photo) => !photo.id);
    dispatch(setPhotosOfMyWork([...stored, ...added]));
  };

/** A new one is uploaded with the next changes of the profile; there is room for so many. */
export const addPhotoOfMyWork =
  (photo: WorkPhoto): AppThunk =>
  async (dispatch, getState) => {
    const { photosOfMyWork } = getState().contractor;
    if (countWorkPhotos(photosOfMyWork) >= MAX_WORK_PHOTOS) return;
    dispatch(setPhotosOfMyWork([...photosOfMyWork, { ...photo, statusId: WORK_PHOTOS_STATUSES.PENDING }]));
  };

/** One that was never uploaded only leaves the list. */
export const deletePhotoOfMyWork =
  (photo: WorkPhoto): AppThunk =>
  async (dispatch, getState) => {
    if (photo.id) await deleteWorkPhoto(photo.id);
    dispatch(setPhotosOfMyWork(without(getState().contractor.photosOfMyWork, [photo])));
  };

const without = (photos: WorkPhoto[], removed: WorkPhoto[]) =>
  photos.filter(({ photoUrl }) => !removed.some((photo) => photo.photoUrl === photoUrl));
