import { stripeExpressMigration } from './stripeExpress';

const cleaner = { stripeType: 'standard', stripeId: 'acct_1', isMarketplaceCleaner: true };

test.each([
  ['no round', { currentStripeExpressMigrationRound: null }, [false, false, false]],
  ['the first round', { currentStripeExpressMigrationRound: 1 }, [false, false, true]],
  ['the second', { currentStripeExpressMigrationRound: 2 }, [true, false, true]],
  ['the second, outside the marketplace', { currentStripeExpressMigrationRound: 2, isMarketplaceCleaner: false }, [true, true, true]],
  ['the third', { currentStripeExpressMigrationRound: 3 }, [true, true, true]],
  ['the third, without an account', { currentStripeExpressMigrationRound: 3, stripeId: null }, [true, true, false]],
  ['the third, moved already', { currentStripeExpressMigrationRound: 3, stripeType: 'express' }, [false, false, false]],
])('%s: bids blocked, payouts blocked, banner', (_, changes, expected) => {
  const moved = stripeExpressMigration({ ...cleaner, ...changes });
  expect([
    moved.shouldBlockBidsWithoutAnStripeExpressAccount,
    moved.shouldBlockPaymentsWithoutAnStripeExpressAccount,
    moved.shouldShowUpdatePayoutAccountBanner,
  ]).toEqual(expected);
});
