import type { ContractorState } from '../reducers/contractorRecord';

/** The kind of payout account to which all cleaners move, in numbered rounds. */
export const EXPRESS_STRIPE_TYPE = 'express';

type Migration = Pick<ContractorState, 'currentStripeExpressMigrationRound' | 'stripeType' | 'stripeId' | 'isMarketplaceCleaner'>;

/** What a cleaner can't do before they have moved. */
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
