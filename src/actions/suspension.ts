import { storage } from '../platform/storage';
import { updateHideCongratulationsBannerMarketplaceSuspension } from '../reducers/contractor';
import type { AppThunk } from '../reducers/store';
import { fetchSuspensionCallStatus } from '../services/contractor';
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
  const flag = (await storage.getItem(key)) ? 'hide' : 'initial';
  storage.setItem(key, flag).catch(logError);
  dispatch(updateHideCongratulationsBannerMarketplaceSuspension(flag));
};
