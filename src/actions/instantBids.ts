import { setInstantBidsSettings, updateAreInstantBidsEnabled } from '../reducers/contractor';
import type { AppThunk } from '../reducers/store';
import { changeInstantBidsStatus, fetchInstantBidsSettings } from '../services/instantBids';
import { logError } from '../utils/logError';
import { cleanerRecord } from './contractor';
import { bidding } from './offers';

/** Loads the settings of automatic bids. After a failure, the store keeps the old ones. */
export const getInstantPayoutsSettings = (): AppThunk => async (dispatch) => {
  const settings = await bidding.read(fetchInstantBidsSettings).catch(logError);
  if (settings) dispatch(setInstantBidsSettings(settings));
};

/** Turns automatic bids on or off. If that fails, throws and leaves the store unchanged. */
export const switchInstantBids =
  (isOn: boolean): AppThunk =>
  async (dispatch, getState) => {
    // The offers and the cleaner's record both contain the status.
    await cleanerRecord.change(() => bidding.change(() => changeInstantBidsStatus(isOn)));
    const { instantBidsSettings } = getState().contractor;
    dispatch(setInstantBidsSettings({ ...instantBidsSettings, settings: { ...instantBidsSettings?.settings, is_enabled: isOn } }));
    dispatch(updateAreInstantBidsEnabled(isOn));
  };
