/*
 * Runs both bid gates on the same contractor and compares their answers side by side, because the
 * two differ on purpose in some cases. Each row changes a few fields of a contractor who passes
 * both gates, so the expected reason can come only from those changes.
 */
import type { ContractorState } from '../../reducers/contractorRecord';
import { gateOfDetails, gateOfList } from './bidGates';

/**
 * Passes every check of both gates. `allRequirements` must be truthy even though it is empty,
 * since with null the gates ignore what `allow_to_bid` says.
 */
const ready = {
  allRequirements: {},
  missingRequirements: [],
  isStripeAccountEnabled: true,
  hasVerifiedId: true,
  currentStripeExpressMigrationRound: 2,
  stripeType: 'express',
  stripeId: 'acct_1',
  isMarketplaceCleaner: true,
} as unknown as ContractorState;

/**
 * Without a second argument `allow_to_bid` is undefined. The list reads that as NaN and blocks,
 * while the details replace it with true and let the bid through.
 */
const missing = (requirement: string, allow_to_bid?: boolean | 0 | '0') => [{ requirement, status: 'pending', allow_to_bid }] as never;
const migration = missing('stripe_express_migration', false);

// The columns are the name, the changed fields, the answer of `gateOfList` and that of
// `gateOfDetails`. The payments row also lacks a verified ID, which proves the order of the
// checks. In the last row payments are disabled too, yet the details name the migration, because
// they look for it before anything else.
test.each<[string, Partial<ContractorState>, string | undefined, string | undefined]>([
  ['can bid if nothing is missing', {}, undefined, undefined],
  ['can bid if allow_to_bid is true', { missingRequirements: missing('photo_id', true) }, undefined, undefined],
  ["can't bid if allow_to_bid is false", { missingRequirements: missing('photo_id', false) }, 'missingRequirements', 'missingRequirements'],
  ["can't bid if allow_to_bid is 0", { missingRequirements: missing('photo_id', 0) }, 'missingRequirements', 'missingRequirements'],
  ["can't bid if allow_to_bid is '0'", { missingRequirements: missing('photo_id', '0') }, 'missingRequirements', 'missingRequirements'],
  ['can bid from the details without allow_to_bid', { missingRequirements: missing('photo_id') }, 'missingRequirements', undefined],
  ['can bid if no requirements apply', { allRequirements: null, missingRequirements: missing('photo_id', false) }, undefined, undefined],
  ['has to enable payments first', { isStripeAccountEnabled: false, hasVerifiedId: false }, 'disabledPayments', 'disabledPayments'],
  ["without a verified ID can't bid", { hasVerifiedId: false }, 'photo_id', 'photo_id'],
  ['with the old payout account can bid only from the details', { stripeType: 'standard' }, 'stripe_express_migration', undefined],
  [
    "can't bid if only the new payout account is missing",
    { missingRequirements: migration, isStripeAccountEnabled: false },
    'missingRequirements',
    'stripe_express_migration',
  ],
])('a cleaner %s', (_, changes, inList, onDetails) => {
  const contractor = { ...ready, ...changes };
  expect([gateOfList(contractor), gateOfDetails(contractor)]).toEqual([inList, onDetails]);
});
