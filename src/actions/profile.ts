import { fileSize } from '../platform/files';
import { ownFiles } from '../platform/ownFiles';
import { setScoreMetrics, updateScoreStatus } from '../reducers/cleanerProfile';
import {
  setPhotosOfMyWork,
  setRequestedProfile,
  updatePendingProfileChanges,
  updateProfile,
  updateServiceAreas,
} from '../reducers/contractor';
import type { AppThunk } from '../reducers/store';
import { fetchContractorData, type WorkPhoto } from '../services/contractor';
import { fetchScoreMetrics } from '../services/profile';
import { type ProfileUpdateAnswer, type ProfileValues, saveProfile } from '../services/profileUpdate';
import { deleteWorkPhoto, fetchWorkPhotos } from '../services/workPhotos';
import { logError } from '../utils/logError';
import { isRefusal } from '../utils/requestError';
import { type RequestedProfile, requestedProfile } from '../utils/requestedProfile';
import { sendOnce } from '../utils/sendOnce';
import { countWorkPhotos, MAX_WORK_PHOTOS, WORK_PHOTOS_STATUSES } from '../utils/workPhotos';
import { cleanerRecord, refreshContractor, refreshContractorQuietly, saveInTurn } from './contractor';

/** Loads the cleaner's score on the marketplace. After a failure, the old one stays. */
export const setCleanerProfile = (): AppThunk => async (dispatch, getState) => {
  dispatch(updateScoreStatus('loading'));
  try {
    dispatch(setScoreMetrics(await fetchScoreMetrics(getState().contractor.id)));
  } catch (error) {
    logError(error);
    dispatch(updateScoreStatus('failed'));
  }
};

/** Reloads the record for the profile editor, and restores the requested changes that are still under review. */
export const refreshProfile = (): AppThunk => async (dispatch, getState) => {
  const { id, hasPendingProfileChanges, requestedProfile: known } = getState().contractor;
  const kept = hasPendingProfileChanges && !known && (await requestedProfile.read(id).catch(logError));
  if (kept) dispatch(setRequestedProfile(await withoutLostPicture(kept)));
  await dispatch(refreshContractor());
};

/** The device may have deleted the picture's file. */
async function withoutLostPicture({ photoUrl, ...texts }: RequestedProfile): Promise<RequestedProfile> {
  const isThere = photoUrl && (await fileSize(photoUrl).catch(() => 0)) > 0;
  return isThere ? { ...texts, photoUrl } : texts;
}

/** Saves the profile. Changes of a marketplace profile are shown after their review. Doesn't upload new photos twice. */
export const requestProfileUpdate =
  (values: ProfileValues, force = false): AppThunk<ProfileUpdateAnswer> =>
  async (dispatch, getState) => {
    const { isMarketplaceContractor, serviceAreas, deleteVideo: _, photosOfMyWork: sent = [], ...profile } = values;
    const { id, hasPendingProfileChanges, photosOfMyWork: before, serviceAreas: knownAreas } = getState().contractor;

    const findRequest = async (): Promise<ProfileUpdateAnswer | false> => {
      const newAreas = serviceAreas.filter((area) => !area.id);
      // If an earlier request is still under review, only a new area shows that this one has arrived. A retry would add the area twice.
      if (hasPendingProfileChanges && newAreas.length === 0) return false;
      const { has_pending_profile_changes: isPending, service_areas } = await fetchContractorData();
      const added = (service_areas ?? []).filter((area) => !knownAreas.some((known) => known.id === area.id));
      const isTaken = hasPendingProfileChanges ? newAreas.every((area) => added.some(({ street }) => street === area.street)) : isPending;
      return isTaken && { service_areas: service_areas ?? undefined };
    };
    const save = (photos: WorkPhoto[]) =>
      saveProfile({ ...values, photosOfMyWork: photos }, force).catch((error) => {
        if (photos.length > 0 && !isRefusal(error)) unanswered = { photos, before };
        throw error;
      });
    const send = async () => {
      const photos = without(sent, await dispatch(findArrivedPhotos()));
      return dispatch(() => save(photos));
    };
    const answer = await cleanerRecord.change(() => sendOnce(`profile ${JSON.stringify(values)}`, send, findRequest));

    if (isMarketplaceContractor) {
      requestedProfile.keep(id, profile);
      dispatch(setRequestedProfile(profile));
      dispatch(updatePendingProfileChanges(true));
    } else {
      const [area] = serviceAreas;
      const { contractor } = getState();
      dispatch(updateProfile({ ...contractor, ...profile, ...(area && { ...area, streetAddress: area.street }) }));
      // The editor starts with the stored area, and would save the old address again.
      dispatch(updateServiceAreas(contractor.serviceAreas.map((stored) => ({ ...stored, ...area }))));
    }
    if (answer.service_areas) dispatch(updateServiceAreas(answer.service_areas));
    else if (isMarketplaceContractor) await dispatch(refreshContractorQuietly());
    await dispatch(fetchPhotosOfMyWork(sent)).catch((error) => {
      logError(error);
      // The photos are saved. If they stayed in the list, they would be uploaded again.
      dispatch(setPhotosOfMyWork(without(getState().contractor.photosOfMyWork, sent)));
    });
    return answer;
  };

/** New photos whose upload got no response, and the stored photos before it. */
let unanswered: { photos: WorkPhoto[]; before: WorkPhoto[] } | undefined;

/** Returns the unanswered photos if they have arrived after all. The server saves either all of them or none. */
const findArrivedPhotos = (): AppThunk<WorkPhoto[]> => async (dispatch, getState) => {
  if (!unanswered) return [];
  const { photos, before } = unanswered;
  const stored = await fetchWorkPhotos(Number(getState().contractor.id));
  const added = stored.filter(({ id, statusId }) => statusId === WORK_PHOTOS_STATUSES.PENDING && !before.some((one) => one.id === id));
  unanswered = undefined;
  if (added.length < photos.length) return [];
  await dispatch(fetchPhotosOfMyWork(photos));
  return photos;
};

/**
 * Loads the stored photos. New photos stay in the list, except those just `uploaded`. Without `uploaded`, no editor is open: all new photos
 * are removed at once, because the next editor may restore them before the response arrives.
 */
export const fetchPhotosOfMyWork =
  (uploaded?: WorkPhoto[]): AppThunk =>
  async (dispatch, getState) => {
    const { id, photosOfMyWork } = getState().contractor;
    if (!uploaded) dispatch(setPhotosOfMyWork(photosOfMyWork.filter((photo) => photo.id)));
    const stored = await cleanerRecord.read(() => fetchWorkPhotos(Number(id)));
    const added = without(getState().contractor.photosOfMyWork, uploaded ?? []).filter((photo) => !photo.id);
    dispatch(setPhotosOfMyWork([...stored, ...added]));
  };

/** Adds a photo if there is room. It is uploaded with the next changes of the profile. */
export const addPhotoOfMyWork =
  (photo: WorkPhoto): AppThunk =>
  async (dispatch, getState) => {
    const { id, photosOfMyWork } = getState().contractor;
    if (countWorkPhotos(photosOfMyWork) >= MAX_WORK_PHOTOS) return;
    const photoUrl = ownFiles.ofForms(id).keep(photo.photoUrl);
    dispatch(setPhotosOfMyWork([...photosOfMyWork, { ...photo, photoUrl, statusId: WORK_PHOTOS_STATUSES.PENDING }]));
  };

/** Deletes a photo. One that was never uploaded is only removed from the list. */
export const deletePhotoOfMyWork =
  (photo: WorkPhoto): AppThunk =>
  async (dispatch, getState) => {
    const { id } = photo;
    if (id) await saveInTurn(`deletion of photo ${id}`, () => deleteWorkPhoto(id));
    dispatch(setPhotosOfMyWork(without(getState().contractor.photosOfMyWork, [photo])));
  };

const without = (photos: WorkPhoto[], removed: WorkPhoto[]) =>
  photos.filter(({ photoUrl }) => !removed.some((photo) => photo.photoUrl === photoUrl));
