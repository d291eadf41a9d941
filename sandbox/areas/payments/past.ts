import { DAY, utcText } from '../../times';
import { DEMO_CLEANER } from '../accounts';
import type { Entry } from '../ledger';

type PastPayment = Omit<Entry, 'id' | 'payoutId'>;

const homes = [
  { propertyId: 601, customerId: 2301, currency: 'USD', cents: 9850 },
  { propertyId: 602, customerId: 2302, currency: 'USD', cents: 10_500 },
  { propertyId: 604, customerId: 2302, currency: 'EUR', cents: 5500 },
  { propertyId: 603, customerId: 2304, currency: 'USD', cents: 123_450 },
] as const;

const payment = (daysAgo: number, home: number, fields: Partial<PastPayment> = {}): PastPayment => ({
  cleanerId: DEMO_CLEANER,
  projectId: 3000 + daysAgo,
  projectType: 'cleaning',
  kind: 'project',
  earnedAt: utcText(Date.now() - daysAgo * DAY),
  status: 'succeeded',
  description: null,
  ...(homes[home] ?? homes[0]),
  ...fields,
});

const newestDaysAgo = 65;
const daysBetween = 9;

/** Payments for projects that aren't in the sandbox, and some without a job. Oldest first. */
export const pastPayments = (): PastPayment[] => [
  ...Array.from({ length: 80 }, (_, i) => {
    const daysAgo = newestDaysAgo + (79 - i) * daysBetween;
    return payment(daysAgo, i % homes.length, i % 11 === 5 ? { status: 'voided' } : i % 13 === 4 ? { status: 'paid' } : {});
  }),
  payment(40, 0, { kind: 'tip', projectType: null, cents: 1500 }),
  payment(30, 0, {
    kind: 'reimbursement',
    projectId: null,
    projectType: null,
    cents: 1899,
    description: 'Two bottles of descaler and a new mop',
  }),
  payment(12, 1, { kind: 'bonus', projectType: null, cents: 2000, description: 'Thank you for the quick turnaround!' }),
  payment(11, 1, { status: 'voided' }),
  payment(0, 0, { kind: 'tip', projectType: null, cents: 1000, status: 'pending' }),
];

/** Returns many payments for performance tests, oldest first: `sandbox.world.ledger = manyPayments(10_000)`. */
export const manyPayments = (count: number): Entry[] =>
  Array.from({ length: count }, (_, i) => ({
    ...payment(0, i % homes.length),
    earnedAt: utcText(Date.now() - (count - i) * 60 * 60_000),
    projectId: 200_001 + i,
    id: 1_000_001 + i,
    payoutId: null,
  }));
