import type { ContractorState } from '../reducers/contractorRecord';

/** The payout account that all cleaners have to switch to, in numbered rounds. */
export const EXPRESS_STRIPE_TYPE = 'express';

type Migration = Pick<ContractorState, 'currentStripeExpressMigrationRound' | 'stripeType' | 'stripeId' | 'isMarketplaceCleaner'>;

/** Returns what is blocked until the cleaner has switched. */
export function stripeExpressMigration({
  currentStripeExpressMigrationRound: round,
  stripeType,
  stripeId,
  isMarketplaceCleaner,
}: Migration) {
  const isOutstanding = stripeType !== EXPRESS_STRIPE_TYPE;
  return {
    shouldBlockBidsWithoutAnStripeExpressAccount: isOutstanding && (round === 2 || round === 3),
    shouldBlockPaymentsWithoutAnStripeExpressAccount: isOutstanding && (round === 3 || (round === 2 && !isMarketplaceCleaner)),
    shouldShowUpdatePayoutAccountBanner: isOutstanding && round !== null && stripeId !== null,
  };
}
