import type { PaymentRequest } from '../../src/services/projects';
import { DAY, dayOf, MINUTE, utcText } from '../times';
import type { World } from '../world';
import { DEMO_CLEANER } from './accounts';
import { connectionOf } from './customers';
import { pastPayments } from './payments/past';
import { propertyOf } from './projects/event';
import type { Project } from './projects/project';

/** Amount that a customer owes or has paid a cleaner, in cents. */
export type Entry = {
  id: number;
  cleanerId: number;
  customerId: number;
  projectId: number | null;
  propertyId: number | null;
  /** Null if the amount was paid separately from the job, e.g. a reimbursement. */
  projectType: string | null;
  kind: 'project' | 'tip' | 'bonus' | 'reimbursement';
  cents: number;
  currency: string;
  earnedAt: string;
  /** `paid` means that the customer has paid outside of Zelmo, e.g. in cash. */
  status: 'pending' | 'succeeded' | 'voided' | 'paid';
  description: string | null;
  /** Payout that includes this amount, or null if there is none yet. */
  payoutId: string | null;
};

/** Transfer to a cleaner's bank. The ledger's entries refer to it. */
export type Payout = {
  id: string;
  cleanerId: number;
  currency: string;
  /** The cleaner's bank account. */
  destination: string;
  /** Date, or null while Stripe is still processing the payout. */
  arrivesOn: string | null;
  /** Part of the payout that doesn't come from Zelmo. */
  otherCents: number;
};

export const ledgerWorld = () => ({ ledger: [] as Entry[], payouts: [] as Payout[] });

type NewEntry = Omit<Entry, 'id' | 'payoutId' | 'status' | 'description'> & Partial<Pick<Entry, 'status' | 'description'>>;

export function enter(world: World, entry: NewEntry) {
  const id = 70_001 + world.ledger.length;
  world.ledger.push({ status: 'pending', description: null, ...entry, id, payoutId: null });
  return id;
}

/** Returns a completed job's earnings in cents. Hourly work is paid by the minute. */
export function earningsIn({ price, isHourly, bonus, tip, startedAt, completedAt }: Project) {
  const minutes = Math.round((Date.parse(completedAt ?? '') - Date.parse(startedAt ?? '')) / MINUTE);
  return {
    minutes,
    project: Math.round(isHourly ? (price * 100 * minutes) / 60 : price * 100),
    bonus: Math.round(bonus * 100),
    tip: Math.round(tip * 100),
  };
}

/** Adds the amounts that the customer owes for a completed job. */
export function enterEarnings(world: World, project: Project) {
  const { ownerId, currency } = propertyOf(world, project);
  const earned = earningsIn(project);
  for (const kind of ['project', 'bonus', 'tip'] as const) {
    if (earned[kind] === 0) continue;
    enter(world, {
      cleanerId: project.cleanerId,
      customerId: ownerId,
      projectId: project.id,
      propertyId: project.propertyId,
      projectType: project.type,
      kind,
      cents: earned[kind],
      currency,
      earnedAt: project.completedAt ?? utcText(Date.now()),
    });
  }
}

/** Adds the amount of an accepted request. */
export function enterReimbursement(
  world: World,
  project: Project,
  { totalAmount = 0, items }: PaymentRequest,
  earnedAt = utcText(Date.now()),
) {
  const { ownerId, currency } = propertyOf(world, project);
  enter(world, {
    cleanerId: project.cleanerId,
    customerId: ownerId,
    projectId: project.id,
    propertyId: project.propertyId,
    projectType: null,
    kind: 'reimbursement',
    cents: Math.round(totalAmount * 100),
    currency,
    earnedAt,
    description: items?.map(({ title }) => title).join(', '),
  });
}

/** Adds the earnings from completed jobs in the initial data, oldest first, and their payouts. */
export function enterPastEarnings(world: World) {
  for (const entry of pastPayments(world)) enter(world, entry);
  const done = world.projects.filter(({ completedAt, cleanerId, teammate }) => completedAt && cleanerId === DEMO_CLEANER && !teammate);
  for (const project of done.sort((one, other) => Date.parse(one.end) - Date.parse(other.end))) {
    enterEarnings(world, project);
    const accepted = project.paymentRequests.find(({ status }) => status?.label === 'accepted');
    if (accepted) enterReimbursement(world, project, accepted, project.completedAt ?? undefined);
  }

  const ago = (days: number) => utcText(Date.now() - days * DAY);
  for (const entry of world.ledger) if (entry.status === 'pending' && entry.earnedAt < ago(2)) entry.status = 'succeeded';
  payOut(world, { earnedBefore: ago(60), arrivesIn: -56 });
  payOut(world, { earnedBefore: ago(23), arrivesIn: -19 });
  payOut(world, { earnedBefore: ago(16), arrivesIn: -12 });
  payOut(world, { earnedBefore: ago(9), arrivesIn: -5 });
  payOut(world, { earnedBefore: ago(4), arrivesIn: 1, otherCents: 2550 });
  payOut(world, { earnedBefore: ago(2), arrivesIn: null });
}

type PayOut = { cleanerId?: number; earnedBefore?: string; arrivesIn: number | null; otherCents?: number };

/** Pays out what customers have paid for work before `earnedBefore`, by default everything. Each currency has its own payout. */
export function payOut(world: World, { cleanerId = DEMO_CLEANER, earnedBefore = '9', arrivesIn, otherCents = 0 }: PayOut) {
  const due = world.ledger.filter(
    (entry) => entry.cleanerId === cleanerId && entry.status === 'succeeded' && entry.payoutId === null && entry.earnedAt < earnedBefore,
  );
  for (const currency of new Set(due.map((entry) => entry.currency))) {
    const id = `po_${8001 + world.payouts.length}`;
    const arrivesOn = arrivesIn === null ? null : dayOf(Date.now() + arrivesIn * DAY, 'UTC');
    const bank =
      currency === 'USD'
        ? { destination: 'SUNSHINE BANK •••• 4242', otherCents }
        : { destination: 'Berliner Sparbank •••• 7788', otherCents: 0 };
    world.payouts.push({ id, cleanerId, currency, arrivesOn, ...bank });
    for (const entry of due) if (entry.currency === currency) entry.payoutId = id;
  }
}

/** Sales tax on the work itself, in percent, by the property's state. */
const salesTaxes: Readonly<Record<string, { state: string; rate: number }>> = {
  FL: { state: 'Florida', rate: 7 },
};

/** Subtracts Zelmo's fee from an amount in cents (`cleaner`), then the sales tax (`net`). The fee is higher for marketplace customers. */
export function sharesOf(world: World, { cents, kind, propertyId, cleanerId, customerId }: Entry) {
  const property = world.properties.find(({ id }) => id === propertyId);
  const [, state = ''] = /, ([A-Z]{2}) \d{5}, United States$/.exec(property?.address ?? '') ?? [];
  const salesTax = kind === 'project' || kind === 'bonus' ? salesTaxes[state] : undefined;
  const isFromMarketplace = connectionOf(world, cleanerId, customerId)?.fromMarketplace;
  const fee = kind === 'project' ? Math.round((cents * (isFromMarketplace ? 5 : 3)) / 100) : 0;
  const tax = salesTax ? Math.round(((cents - fee) * salesTax.rate) / 100) : 0;
  return { property, fee, cleaner: cents - fee, salesTax, tax, net: cents - fee - tax };
}

/** Formats an amount as the server does, e.g. "98.50". */
export const formatCents = (cents: number) => (cents / 100).toFixed(2);

export const symbolOf = (currency: string) =>
  new Intl.NumberFormat('en-US', { style: 'currency', currency }).formatToParts(0).find(({ type }) => type === 'currency')?.value ??
  currency;
