/*
 * Makes up payments for earlier work, so that the history has several pages and years to show.
 * `payment` builds one from a number of days and one of a few homes, and the two exported
 * functions repeat it for the sandbox's normal history or for a large ledger. Both return the
 * oldest first, the order that `comingPayments` relies on when it reverses the ledger.
 */
import { DAY, utcText } from '../../times';
import type { World } from '../../world';
import { DEMO_CLEANER } from '../accounts';
import { connectionOf } from '../customers';
import type { Entry } from '../ledger';

/**
 * Id and payout are left out here. `manyPayments` sets them itself, because its result replaces
 * the whole ledger.
 */
type PastPayment = Omit<Entry, 'id' | 'payoutId'>;

const homes = [
  { propertyId: 601, customerId: 2301, projectType: 'cleaning', currency: 'USD', cents: 9850 },
  { propertyId: 602, customerId: 2302, projectType: 'cleaning', currency: 'USD', cents: 10_500 },
  { propertyId: 604, customerId: 2302, projectType: 'welcoming', currency: 'EUR', cents: 3500 },
  { propertyId: 603, customerId: 2304, projectType: 'welcoming', currency: 'USD', cents: 3500 },
] as const;

/**
 * The project number falls as the payment gets older: 65 days ago gives 4835. Different days
 * therefore never share a number.
 */
const payment = (daysAgo: number, home: number): PastPayment => ({
  cleanerId: DEMO_CLEANER,
  projectId: 4900 - daysAgo,
  kind: 'project',
  earnedAt: utcText(Date.now() - daysAgo * DAY),
  status: 'succeeded',
  description: null,
  ...(homes[home] ?? homes[0]),
});

const newestDaysAgo = 65;
const daysBetween = 9;

/** Payments for projects that aren't in the sandbox, oldest first. In the first years, there was only one customer. */
export const pastPayments = (world: World): PastPayment[] =>
  Array.from({ length: 80 }, (_, i) => {
    // The first payment is 65 + 79 × 9 = 776 days old and the last one 65, while the homes take
    // turns.
    const past = payment(newestDaysAgo + (79 - i) * daysBetween, i % homes.length);
    const since = connectionOf(world, DEMO_CLEANER, past.customerId)?.since ?? '';
    const status = i % 11 === 5 ? 'voided' : i % 13 === 4 ? 'paid' : past.status;
    // A payment from before the customer's connection began is moved to the first home, including
    // its customer, price and currency. If the condition is false, the spread adds nothing.
    return { ...past, ...(past.earnedAt < since && homes[0]), status };
  });

/** Returns many payments for performance tests, oldest first: `sandbox.world.ledger = manyPayments(10_000)`. */
export const manyPayments = (count: number): Entry[] =>
  Array.from({ length: count }, (_, i) => ({
    ...payment(0, i % homes.length),
    earnedAt: utcText(Date.now() - (count - i) * 60 * 60_000),
    projectId: 200_001 + i,
    id: 1_000_001 + i,
    payoutId: null,
  }));
