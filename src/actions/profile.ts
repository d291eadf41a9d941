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

/** For the editor: the record as it is now, and what of it waits for the reviewers. */
export const refreshProfile = (): AppThunk => async (dispatch, getState) => {
  const { id, hasPendingProfileChanges, requestedProfile: known } = getState().contractor;
  const kept = hasPendingProfileChanges && !known && (await requestedProfile.read(id).catch(logError));
  if (kept) dispatch(setRequestedProfile(await withoutLostPicture(kept)));
  await dispatch(refreshContractor());
};

/** The phone may have cleared the picture's file away since. */
async function withoutLostPicture({ photoUrl, ...texts }: RequestedProfile): Promise<RequestedProfile> {
  const isThere = photoUrl && (await fileSize(photoUrl).catch(() => 0)) > 0;
  return isThere ? { ...texts, photoUrl } : texts;
}

/** Changes of a marketplace profile show only after their review. Its new photos may not arrive twice. */
export const requestProfileUpdate =
  (values: ProfileValues, force = false): AppThunk<ProfileUpdateAnswer> =>
  async (dispatch, getState) => {
    const { isMarketplaceContractor, serviceAreas, deleteVideo: _, photosOfMyWork: sent = [], ...profile } = values;
    const { id, hasPendingProfileChanges, photosOfMyWork: before, serviceAreas: knownAreas } = getState().contractor;

    const findRequest = async (): Promise<ProfileUpdateAnswer | false> => {
      const newAreas = serviceAreas.filter((area) => !area.id);
      // Where an earlier request waits already, only a new area can tell of this one. It would be added twice.
      if (hasPendingProfileChanges && newAreas.length === 0) return false;
      const { has_pending_profile_changes: isPending, service_areas } = await fetchContractorData();
      const added = (service_areas ?? []).filter((area) => !knownAreas.some((known) => known.id === area.id));
      const isTaken = hasPendingProfileChanges ? newAreas.every((area) => added.some(({ street }) => street === area.street)) : isPending;
      return isTaken && { service_areas: service_areas ?? undefined };
    };
    const send = async () => {
      const photos = without(sent, await dispatch(findArrivedPhotos()));
      try {
        return await saveProfile({ ...values, photosOfMyWork: photos }, force);
      } catch (error) {
        if (photos.length > 0 && !isRefusal(error)) unanswered = { photos, before };
        throw error;
      }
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
      // The editor starts from the stored area: the former address would be saved again.
      dispatch(updateServiceAreas(contractor.serviceAreas.map((stored) => ({ ...stored, ...area }))));
    }
    if (answer.service_areas) dispatch(updateServiceAreas(answer.service_areas));
    else if (isMarketplaceContractor) await dispatch(refreshContractorQuietly());
    await dispatch(fetchPhotosOfMyWork(sent)).catch((error) => {
      logError(error);
      // They are saved: left in the list they would be sent again.
      dispatch(setPhotosOfMyWork(without(getState().contractor.photosOfMyWork, sent)));
    });
    return answer;
  };

/** New photos that went out without an answer, and the stored ones before them. */
let unanswered: { photos: WorkPhoto[]; before: WorkPhoto[] } | undefined;

/** Those of them that the platform has all the same. They arrive together, or none does. */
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
 * Loads the stored photos in place of those `known` so far. What the cleaner adds meanwhile stays. Without `known` no editor is open: what
 * one has left behind goes at once, since a new one may bring it back before the answer is there.
 */
export const fetchPhotosOfMyWork =
  (known?: WorkPhoto[]): AppThunk =>
  async (dispatch, getState) => {
    const { id, photosOfMyWork } = getState().contractor;
    if (!known) dispatch(setPhotosOfMyWork(photosOfMyWork.filter((photo) => photo.id)));
    const stored = await cleanerRecord.read(() => fetchWorkPhotos(Number(id)));
    const added = without(getState().contractor.photosOfMyWork, known ?? []).filter((photo) => !photo.id);
    dispatch(setPhotosOfMyWork([...stored, ...added]));
  };

/** A new one is uploaded with the next changes of the profile; there is room for so many. */
export const addPhotoOfMyWork =
  (photo: WorkPhoto): AppThunk =>
  async (dispatch, getState) => {
    const { id, photosOfMyWork } = getState().contractor;
    if (countWorkPhotos(photosOfMyWork) >= MAX_WORK_PHOTOS) return;
    const photoUrl = ownFiles.ofForms(id).keep(photo.photoUrl);
    dispatch(setPhotosOfMyWork([...photosOfMyWork, { ...photo, photoUrl, statusId: WORK_PHOTOS_STATUSES.PENDING }]));
  };

/** One that was never uploaded only leaves the list. */
export const deletePhotoOfMyWork =
  (photo: WorkPhoto): AppThunk =>
  async (dispatch, getState) => {
    const { id } = photo;
    if (id) await saveInTurn(`deletion of photo ${id}`, () => deleteWorkPhoto(id));
    dispatch(setPhotosOfMyWork(without(getState().contractor.photosOfMyWork, [photo])));
  };

const without = (photos: WorkPhoto[], removed: WorkPhoto[]) =>
  photos.filter(({ photoUrl }) => !removed.some((photo) => photo.photoUrl === photoUrl));
