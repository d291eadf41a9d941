import { setProfile, setVideoBioData, updateEmailConfirmed, updateUserVideoBioStatus } from '../reducers/contractor';
import { updateIsMarketplaceVisible } from '../reducers/navigation';
import { resetServerTranslations } from '../reducers/serverTranslation';
import type { AppThunk } from '../reducers/store';
import { type ContractorAnswer, fetchContractorData } from '../services/contractor';
import type { ErrorHandling } from '../services/http';
import { fetchVideoBio, saveVideoBioStatus, type VideoBioAnswer } from '../services/videoBio';
import { askToRefresh } from '../utils/askToRefresh';
import { deviceEvents } from '../utils/deviceEvents';
import { newestWins, upToDate } from '../utils/latest';
import { setLocale } from '../utils/locale';
import { logError } from '../utils/logError';
import { requestedProfile } from '../utils/requestedProfile';
import { sendOnce } from '../utils/sendOnce';
import { keepSuspension } from './suspension';

/** What the platform knows of the cleaner, photos and video included. No load that began before a `change` puts back what was. */
export const cleanerRecord = upToDate();

/** Saves part of the record: one save after another, so that the last press counts, and once what is pressed twice. */
export const saveInTurn = <Answer>(what: string, save: () => Promise<Answer>, content?: unknown) =>
  cleanerRecord.change(() => sendOnce<Answer, never>(what, save, async () => false, content));

/** Keeps the cleaner as the platform sent them, and speaks their language. */
export const setContractorProfile =
  (contractor: ContractorAnswer): AppThunk =>
  async (dispatch, getState) => {
    await setLocale(contractor.locale_code);
    const { suspensionInfo, localeCode } = getState().contractor;
    dispatch(setProfile(contractor));
    if (localeCode && localeCode !== contractor.locale_code) {
      // Another device has changed the language: what was translated, and what the platform names, is in the one before.
      dispatch(resetServerTranslations());
      deviceEvents.emit('ReloadList');
    }
    dispatch(keepSuspension(suspensionInfo));
    dispatch(updateIsMarketplaceVisible(contractor.is_marketplace_visible));
    if (!contractor.has_pending_profile_changes) requestedProfile.forget(contractor.id);
  };

const startRefresh = newestWins();

/** Loads the cleaner again, after something has changed on the platform. Gives null when that fails: the store keeps what it has. */
export const refreshContractor =
  (config?: ErrorHandling): AppThunk<ContractorAnswer | null> =>
  async (dispatch, getState) => {
    const isNewest = startRefresh();
    const { id } = getState().contractor;
    const contractor = (await cleanerRecord.read(() => fetchContractorData(null, config)).catch(logError)) ?? null;
    // After a log-out the answer is about nobody who is here.
    if (contractor && isNewest() && getState().contractor.id === id) await dispatch(setContractorProfile(contractor));
    return contractor;
  };

/** After what the cleaner has done, or what the platform tells of: nobody waits for it, and its failure would seem to be that of what was done. */
export const refreshContractorQuietly = () => refreshContractor({ errorHandle: false });

/** The platform has told of an address that the cleaner has confirmed: a load under way may not know of it. */
export const keepConfirmedEmail =
  (email: string): AppThunk =>
  async (dispatch) => {
    dispatch(updateEmailConfirmed(email));
    cleanerRecord.changed();
  };

/** After a trip to the browser: loads the cleaner again as soon as they are back. */
export const refreshContractorAfterBrowser =
  (delay: number, setLoading: (isLoading: boolean) => void = () => {}): AppThunk =>
  async (dispatch) => {
    await askToRefresh(delay);
    setLoading(true);
    await dispatch(refreshContractor());
    setLoading(false);
  };

/** Loads what has become of the cleaner's video. Gives null when that fails: the store keeps what it has. */
export const refreshVideoBio = (): AppThunk<VideoBioAnswer | null> => async (dispatch) => {
  const bio = (await cleanerRecord.read(fetchVideoBio).catch(logError)) ?? null;
  if (bio) {
    const { video_bio_status: videoBioStatus, video_bio_url: videoBioUrl, video_bio_rejection_reason: videoBioRejectionReason } = bio;
    dispatch(setVideoBioData({ videoBioStatus, videoBioUrl, videoBioRejectionReason }));
  }
  return bio;
};

export const changeVideoBioStatus =
  (status: string): AppThunk =>
  (dispatch) =>
    cleanerRecord.change(() => saveVideoBioStatus(status)).then(() => void dispatch(updateUserVideoBioStatus(status)), logError);
