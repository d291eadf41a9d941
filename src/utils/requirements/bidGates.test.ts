import type { ContractorState } from '../../reducers/contractorRecord';
import { gateOfDetails, gateOfList } from './bidGates';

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

const missing = (requirement: string, allow_to_bid?: boolean) => [{ requirement, status: 'pending', allow_to_bid }] as never;
const migration = missing('stripe_express_migration', false);

test.each<[string, Partial<ContractorState>, string | undefined, string | undefined]>([
  ['ready', {}, undefined, undefined],
  ['with a requirement that may wait', { missingRequirements: missing('photo_id', true) }, undefined, undefined],
  ['with one that may not', { missingRequirements: missing('photo_id', false) }, 'missingRequirements', 'missingRequirements'],
  ['with one that says nothing of it', { missingRequirements: missing('photo_id') }, 'missingRequirements', undefined],
  ['outside the requirements', { allRequirements: null, missingRequirements: missing('photo_id', false) }, undefined, undefined],
  ['without payments or ID', { isStripeAccountEnabled: false, hasVerifiedId: false }, 'disabledPayments', 'disabledPayments'],
  ['without ID', { hasVerifiedId: false }, 'photo_id', 'photo_id'],
  ['with the old payout account', { stripeType: 'standard' }, 'stripe_express_migration', undefined],
  [
    'who misses the new one alone',
    { missingRequirements: migration, isStripeAccountEnabled: false },
    'missingRequirements',
    'stripe_express_migration',
  ],
])('a cleaner %s', (_, changes, inList, onDetails) => {
  const contractor = { ...ready, ...changes };
  expect([gateOfList(contractor), gateOfDetails(contractor)]).toEqual([inList, onDetails]);
});
