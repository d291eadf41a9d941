import { storage } from '../platform/storage';
import {
  type ContractorState,
  updateCallInfoMarketplaceSuspension,
  updateHideCongratulationsBannerMarketplaceSuspension,
  updateStatusMarketplaceSuspension,
} from '../reducers/contractor';
import type { AppThunk } from '../reducers/store';
import { fetchSuspensionCallInfo, fetchSuspensionCallStatus } from '../services/contractor';
import type { ErrorHandling } from '../services/http';
import { hiddenFlag } from '../utils/hiddenFlags';
import { logError } from '../utils/logError';

const key = hiddenFlag('banner_suspension_congratulations');

/** The banner that a suspension is lifted shows once: on the first start after it. */
export const getAccountSuspensionCallStatus = (): AppThunk => async (dispatch, getState) => {
  const { suspensionId } = getState().contractor.suspensionInfo;
  if (!suspensionId) return;
  if ((await fetchSuspensionCallStatus(suspensionId)) !== 'UNSUSPENDED') {
    storage.removeItem(key).catch(logError);
    return;
  }
  const flag = (await storage.getItem(key).catch(logError)) ? 'hide' : 'initial';
  storage.setItem(key, flag).catch(logError);
  dispatch(updateHideCongratulationsBannerMarketplaceSuspension(flag));
};

/** The cleaner's record brings only whether they are suspended. What was known of the same suspension still holds. */
export const keepSuspension =
  ({ suspensionId, status, callInfo, hideCongratulationBanner }: ContractorState['suspensionInfo']): AppThunk =>
  async (dispatch, getState) => {
    if (!suspensionId || getState().contractor.suspensionInfo.suspensionId !== suspensionId) return;
    if (status) dispatch(updateStatusMarketplaceSuspension(status));
    if (hideCongratulationBanner) dispatch(updateHideCongratulationsBannerMarketplaceSuspension(hideCongratulationBanner));
    if (!callInfo) return;
    const { scheduledDate, scheduledTime, phoneNumber } = callInfo;
    const call_info = {
      scheduled_date: scheduledDate || undefined,
      scheduled_time: scheduledTime || undefined,
      phone_number: phoneNumber || undefined,
    };
    dispatch(updateCallInfoMarketplaceSuspension({ call_info }));
  };

/** Brings up to date how far the call is that lifts the cleaner's suspension. What can't be asked stays as it was known. */
export const refreshAccountSuspension =
  (config?: ErrorHandling): AppThunk =>
  async (dispatch, getState) => {
    const { suspensionId } = getState().contractor.suspensionInfo;
    if (!suspensionId) return;
    const status = await fetchSuspensionCallStatus(suspensionId, config).catch(logError);
    // The call first: the banner tells of a scheduled one as soon as it knows the status.
    const call = status === 'SCHEDULED' && (await fetchSuspensionCallInfo(suspensionId, config).catch(logError));
    if (getState().contractor.suspensionInfo.suspensionId !== suspensionId) return;
    if (call) dispatch(updateCallInfoMarketplaceSuspension(call));
    if (status) dispatch(updateStatusMarketplaceSuspension(status));
    // What was hidden of an earlier one's end is due again at the end of this one.
    if (status && status !== 'UNSUSPENDED') storage.removeItem(key).catch(logError);
  };
