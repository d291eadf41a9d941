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
import { hiddenFlagKey } from '../utils/hiddenFlags';
import { logError } from '../utils/logError';

const key = hiddenFlagKey('banner_suspension_congratulations');

/** Shows the banner about the end of a suspension only once, at the first start after it. */
export const getAccountSuspensionCallStatus = (): AppThunk => async (dispatch, getState) => {
  const { suspensionId } = getState().contractor.suspensionInfo;
  if (!suspensionId) return;
  // This is part of the log-in, which must not fail because of the banner.
  const status = await fetchSuspensionCallStatus(suspensionId, { errorHandle: false }).catch(logError);
  if (!status) return;
  if (status !== 'UNSUSPENDED') {
    storage.removeItem(key).catch(logError);
    return;
  }
  const flag = (await storage.getItem(key).catch(logError)) ? 'hide' : 'initial';
  storage.setItem(key, flag).catch(logError);
  dispatch(updateHideCongratulationsBannerMarketplaceSuspension(flag));
};

/** Restores the details of a suspension if it is still the same one. The cleaner's record only contains whether there is one. */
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

/** Updates the status of the call that lifts the suspension. Details that can't be loaded stay as they were. */
export const refreshAccountSuspension =
  (config?: ErrorHandling): AppThunk =>
  async (dispatch, getState) => {
    const { suspensionId } = getState().contractor.suspensionInfo;
    if (!suspensionId) return;
    const status = await fetchSuspensionCallStatus(suspensionId, config).catch(logError);
    // The call is stored before the status, because the banner shows it as soon as the status is known.
    const call = status === 'SCHEDULED' && (await dispatch(() => fetchSuspensionCallInfo(suspensionId, config)).catch(logError));
    if (getState().contractor.suspensionInfo.suspensionId !== suspensionId) return;
    if (call) dispatch(updateCallInfoMarketplaceSuspension(call));
    if (status) dispatch(updateStatusMarketplaceSuspension(status));
    // The end of this suspension must show the banner, even if it was hidden after an earlier one.
    if (status && status !== 'UNSUSPENDED') storage.removeItem(key).catch(logError);
  };
