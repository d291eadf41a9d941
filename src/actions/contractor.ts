import { setProfile, setVideoBioData, updateEmailConfirmed, updateUserVideoBioStatus } from '../reducers/contractor';
import { updateIsMarketplaceVisible } from '../reducers/navigation';
import { resetServerTranslations } from '../reducers/serverTranslation';
import type { AppThunk } from '../reducers/store';
import { type ContractorAnswer, fetchContractorData } from '../services/contractor';
import type { ErrorHandling } from '../services/http';
import { isAdminSession } from '../services/requestDefaults';
import { fetchVideoBio, saveVideoBioStatus, type VideoBioAnswer } from '../services/videoBio';
import { askToRefresh } from '../utils/askToRefresh';
import { newestWins, upToDate } from '../utils/latest';
import { setLocale } from '../utils/locale';
import { logError } from '../utils/logError';
import { requestedProfile } from '../utils/requestedProfile';
import { sendOnce } from '../utils/sendOnce';
import { reloadTranslated } from './projectTypes';
import { keepSuspension } from './suspension';

/**
 * Prevents stale loads of the cleaner's record, photos and video included. Wrap changes in `change`, or a load in flight may undo them on
 * the screen.
 */
export const cleanerRecord = upToDate();

/** Saves a part of the record. Saves of the same part run one at a time, so that the last one counts. A repeated press sends nothing. */
export const saveInTurn = <Answer>(what: string, save: () => Promise<Answer>, content?: unknown) =>
  cleanerRecord.change(() => sendOnce<Answer, never>(what, save, async () => false, content));

/** Stores the cleaner's record, and switches the app to their language, except in an admin session. */
export const setContractorProfile =
  (contractor: ContractorAnswer): AppThunk =>
  async (dispatch, getState) => {
    if (!isAdminSession()) setLocale(contractor.locale_code);
    const { suspensionInfo, localeCode } = getState().contractor;
    dispatch(setProfile(contractor));
    if (localeCode && localeCode !== contractor.locale_code) {
      // Another device has changed the language. Translations, and lists with the server's texts, are still in the previous one.
      dispatch(resetServerTranslations());
      dispatch(reloadTranslated());
    }
    dispatch(keepSuspension(suspensionInfo));
    dispatch(updateIsMarketplaceVisible(getState().contractor.isMarketplaceVisible));
    if (!contractor.has_pending_profile_changes) requestedProfile.forget(contractor.id);
  };

const startRefresh = newestWins();

/** Reloads the cleaner's record. Returns null if that fails; the store then keeps the old one. */
export const refreshContractor =
  (config?: ErrorHandling): AppThunk<ContractorAnswer | null> =>
  async (dispatch) => {
    const isNewest = startRefresh();
    const contractor = (await cleanerRecord.read(() => fetchContractorData(null, config)).catch(logError)) ?? null;
    if (contractor && isNewest()) dispatch(setContractorProfile(contractor));
    return contractor;
  };

/** Reloads the record without error messages, which would seem to be about the cleaner's last action. */
export const refreshContractorQuietly = () => refreshContractor({ errorHandle: false });

/** Stores a confirmed e-mail address. Loads in flight are repeated, because they may be stale. */
export const keepConfirmedEmail =
  (email: string): AppThunk =>
  async (dispatch) => {
    dispatch(updateEmailConfirmed(email));
    cleanerRecord.changed();
  };

/** Shows an alert after `delay` milliseconds, then reloads the cleaner's record. For use after opening a web page. */
export const refreshContractorAfterBrowser =
  (delay: number, setLoading: (isLoading: boolean) => void = () => {}): AppThunk =>
  async (dispatch) => {
    await askToRefresh(delay);
    setLoading(true);
    await dispatch(refreshContractor());
    setLoading(false);
  };

/** Reloads the status of the cleaner's video. Returns null if that fails; the store then keeps the old one. */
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
