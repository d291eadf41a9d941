import type { AppThunk } from '../reducers/store';
import { refreshContractor } from './contractor';
import { getOffers, type refreshOffers } from './offers';
import { refreshAccountSuspension } from './suspension';

/**
 * Reloads offers and bids. If the cleaner couldn't bid, reloads their record first, because that may have changed. Shows errors only without
 * `load`, because the cleaner has then asked for the reload.
 */
export const reloadMarketplace =
  (load: typeof refreshOffers = getOffers): AppThunk =>
  async (dispatch, getState) => {
    const config = { errorHandle: load === getOffers };
    const { emailConfirmed, phoneConfirmed, isStripeAccountEnabled, hasVerifiedId, missingRequirements, isMarketplaceCleaner } =
      getState().contractor;
    const mayBid = emailConfirmed && phoneConfirmed && isStripeAccountEnabled && hasVerifiedId && missingRequirements.length === 0;
    if (!isMarketplaceCleaner || !mayBid) await dispatch(refreshContractor(config));

    const { contractor } = getState();
    const loads = contractor.suspensionInfo.suspensionId ? [dispatch(refreshAccountSuspension(config))] : [];
    if (contractor.isMarketplaceCleaner) loads.push(dispatch(load('accepted')), dispatch(load('pending')));
    await Promise.all(loads);
  };
