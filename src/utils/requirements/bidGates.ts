import type { ContractorState } from '../../reducers/contractorRecord';
import { stripeExpressMigration } from '../stripeExpress';
import { CANT_BID_TYPES, type CantBidType } from './cantBid';

const { MISSING_REQUIREMENTS, DISABLED_PAYMENTS, NO_VERIFIED_ID, STRIPE_EXPRESS_MIGRATION } = CANT_BID_TYPES;

/** Returns the first reason why the cleaner can't bid, if there is one. */
export type BidGate = (contractor: ContractorState) => CantBidType | undefined;

// `allow_to_bid` is read as a number, because the server may also send 0 or "0".

/** For bids from the list of offers. */
export const gateOfList: BidGate = (contractor) => {
  const { allRequirements, missingRequirements, isStripeAccountEnabled, hasVerifiedId } = contractor;
  if (allRequirements && missingRequirements.some(({ allow_to_bid }) => !Number(allow_to_bid))) return MISSING_REQUIREMENTS;
  if (!isStripeAccountEnabled) return DISABLED_PAYMENTS;
  if (!hasVerifiedId) return NO_VERIFIED_ID;
  return stripeExpressMigration(contractor).shouldBlockBidsWithoutAnStripeExpressAccount ? STRIPE_EXPRESS_MIGRATION : undefined;
};

/** For bids from an offer's details. Here the new payout account comes first, if nothing else is missing. */
export const gateOfDetails: BidGate = ({ allRequirements, missingRequirements, isStripeAccountEnabled, hasVerifiedId }) => {
  if (isMigrationAlone(missingRequirements)) return STRIPE_EXPRESS_MIGRATION;
  if (allRequirements && missingRequirements.some(({ allow_to_bid }) => Number(allow_to_bid ?? true) === 0)) return MISSING_REQUIREMENTS;
  if (!isStripeAccountEnabled) return DISABLED_PAYMENTS;
  return hasVerifiedId ? undefined : NO_VERIFIED_ID;
};

export const isMigrationAlone = ([first, ...others]: ContractorState['missingRequirements']) =>
  first?.requirement === STRIPE_EXPRESS_MIGRATION && others.length === 0;
