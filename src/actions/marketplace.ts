import type { AppThunk } from '../reducers/store';
import { refreshContractor } from './contractor';
import { getOffers, type refreshOffers } from './offers';
import { refreshAccountSuspension } from './suspension';

/** Reloads offers and bids. If the cleaner couldn't bid, reloads their record first, because that may have changed. */
export const reloadMarketplace =
  (load: typeof refreshOffers = getOffers): AppThunk =>
  async (dispatch, getState) => {
    const { emailConfirmed, phoneConfirmed, isStripeAccountEnabled, hasVerifiedId, missingRequirements, isMarketplaceCleaner } =
      getState().contractor;
    const mayBid = emailConfirmed && phoneConfirmed && isStripeAccountEnabled && hasVerifiedId && missingRequirements.length === 0;
    if (!isMarketplaceCleaner || !mayBid) await dispatch(refreshContractor());

    const { contractor } = getState();
    const loads = contractor.suspensionInfo.suspensionId ? [dispatch(refreshAccountSuspension())] : [];
    if (contractor.isMarketplaceCleaner) loads.push(dispatch(load('accepted')), dispatch(load('pending')));
    await Promise.all(loads);
  };
