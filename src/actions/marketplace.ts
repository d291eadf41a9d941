import type { AppThunk } from '../reducers/store';
import { refreshContractor } from './contractor';
import { getOffers } from './offers';
import { refreshAccountSuspension } from './suspension';

/** Loads both lists anew, after the cleaner's own record where that may be what kept them from bidding. */
export const reloadMarketplace = (): AppThunk => async (dispatch, getState) => {
  const { emailConfirmed, phoneConfirmed, isStripeAccountEnabled, hasVerifiedId, missingRequirements, isMarketplaceCleaner } =
    getState().contractor;
  const mayBid = emailConfirmed && phoneConfirmed && isStripeAccountEnabled && hasVerifiedId && missingRequirements.length === 0;
  if (!isMarketplaceCleaner || !mayBid) await dispatch(refreshContractor());

  const { contractor } = getState();
  const loads = contractor.suspensionInfo.suspensionId ? [dispatch(refreshAccountSuspension())] : [];
  if (contractor.isMarketplaceCleaner) loads.push(dispatch(getOffers('accepted')), dispatch(getOffers('pending')));
  await Promise.all(loads);
};
