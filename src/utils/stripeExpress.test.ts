/*
 * Checks what a cleaner without an express account is kept from in each migration round, by
 * changing one or two fields of a shared record per case.
 */
import { stripeExpressMigration } from './stripeExpress';

const cleaner = { stripeType: 'standard', stripeId: 'acct_1', isMarketplaceCleaner: true };

// The expected flags are in the order bids blocked, payouts blocked, banner shown. Round 2 gives
// [true, false, true] in the marketplace, but [true, true, true] outside it.
test.each([
  ['blocks nothing before the first round', { currentStripeExpressMigrationRound: null }, [false, false, false]],
  ['only shows the banner in the first round', { currentStripeExpressMigrationRound: 1 }, [false, false, true]],
  ['blocks bids in the second round', { currentStripeExpressMigrationRound: 2 }, [true, false, true]],
  ['blocks payouts outside the marketplace', { currentStripeExpressMigrationRound: 2, isMarketplaceCleaner: false }, [true, true, true]],
  ['blocks bids and payouts in the third round', { currentStripeExpressMigrationRound: 3 }, [true, true, true]],
  ['shows no banner without an account', { currentStripeExpressMigrationRound: 3, stripeId: null }, [true, true, false]],
  ['blocks nothing after the switch', { currentStripeExpressMigrationRound: 3, stripeType: 'express' }, [false, false, false]],
])('the migration %s', (_, changes, expected) => {
  // The changes are spread last, so that they override the shared values.
  const moved = stripeExpressMigration({ ...cleaner, ...changes });
  expect([
    moved.shouldBlockBidsWithoutAnStripeExpressAccount,
    moved.shouldBlockPaymentsWithoutAnStripeExpressAccount,
    moved.shouldShowUpdatePayoutAccountBanner,
  ]).toEqual(expected);
});
