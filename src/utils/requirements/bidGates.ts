import type { ContractorState } from '../../reducers/contractorRecord';
import { stripeExpressMigration } from '../stripeExpress';
import { CANT_BID_TYPES, type CantBidType } from './cantBid';

const { MISSING_REQUIREMENTS, DISABLED_PAYMENTS, NO_VERIFIED_ID, STRIPE_EXPRESS_MIGRATION } = CANT_BID_TYPES;

/** What keeps the cleaner from bidding, if anything does. The first reason decides. */
export type BidGate = (contractor: ContractorState) => CantBidType | undefined;

/** Before a bid from the list of offers. */
export const gateOfList: BidGate = (contractor) => {
  const { allRequirements, missingRequirements, isStripeAccountEnabled, hasVerifiedId } = contractor;
  if (allRequirements && missingRequirements.some(({ allow_to_bid }) => !allow_to_bid)) return MISSING_REQUIREMENTS;
  if (!isStripeAccountEnabled) return DISABLED_PAYMENTS;
  if (!hasVerifiedId) return NO_VERIFIED_ID;
  return stripeExpressMigration(contractor).shouldBlockBidsWithoutAnStripeExpressAccount ? STRIPE_EXPRESS_MIGRATION : undefined;
};

/** Before a bid from an offer's details: there the new payout account comes first, when it is all that is missing. */
export const gateOfDetails: BidGate = ({ allRequirements, missingRequirements, isStripeAccountEnabled, hasVerifiedId }) => {
  if (isMigrationAlone(missingRequirements)) return STRIPE_EXPRESS_MIGRATION;
  if (allRequirements && missingRequirements.some(({ allow_to_bid }) => allow_to_bid === false)) return MISSING_REQUIREMENTS;
  if (!isStripeAccountEnabled) return DISABLED_PAYMENTS;
  return hasVerifiedId ? undefined : NO_VERIFIED_ID;
};

export const isMigrationAlone = ([first, ...others]: ContractorState['missingRequirements']) =>
  first?.requirement === STRIPE_EXPRESS_MIGRATION && others.length === 0;
