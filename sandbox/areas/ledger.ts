import { DAY, dayOf, MINUTE, moment } from '../times';
import type { World } from '../world';
import { DEMO_CLEANER } from './accounts';
import { connectionOf } from './customers';
import { pastPayments } from './payments/past';
import { propertyOf } from './projects/event';
import type { Project } from './projects/project';

/** One amount that a customer owes or has paid a cleaner, in cents. */
export type Entry = {
  id: number;
  cleanerId: number;
  customerId: number;
  projectId: number | null;
  propertyId: number | null;
  /** The project's, for what the work itself brings. */
  projectType: string | null;
  kind: 'project' | 'tip' | 'bonus' | 'reimbursement';
  cents: number;
  currency: string;
  earnedAt: string;
  /** On its way from the customer, arrived, called off, or paid past the platform. */
  status: 'pending' | 'succeeded' | 'voided' | 'paid';
  description: string | null;
  /** The payout that it went out with; null while it waits for one. */
  payoutId: string | null;
};

/** One transfer to a cleaner's bank: what it consists of stands in the ledger. */
export type Payout = {
  id: string;
  cleanerId: number;
  currency: string;
  /** The account at the cleaner's bank. */
  destination: string;
  /** A day; null while Stripe is still processing it. */
  arrivesOn: string | null;
  /** Money in it that the platform knows nothing of. */
  otherCents: number;
};

export const ledgerWorld = () => ({ ledger: [] as Entry[], payouts: [] as Payout[] });

type NewEntry = Omit<Entry, 'id' | 'payoutId' | 'status' | 'description'> & Partial<Pick<Entry, 'status' | 'description'>>;

export function enter(world: World, entry: NewEntry) {
  const id = 70_001 + world.ledger.length;
  world.ledger.push({ status: 'pending', description: null, ...entry, id, payoutId: null });
  return id;
}

/** What a completed job brings, in cents: hours are paid by the minute. */
export function earningsIn({ price, isHourly, bonus, tip, startedAt, completedAt }: Project) {
  const minutes = Math.round((Date.parse(completedAt ?? '') - Date.parse(startedAt ?? '')) / MINUTE);
  return {
    minutes,
    project: Math.round(isHourly ? (price * 100 * minutes) / 60 : price * 100),
    bonus: Math.round(bonus * 100),
    tip: Math.round(tip * 100),
  };
}

/** A completed job is money that the customer owes. */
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
      earnedAt: project.completedAt ?? moment(Date.now()),
    });
  }
}

/** What a fresh world's completed jobs have brought, the oldest first, and how it was paid out. */
export function enterPastEarnings(world: World) {
  for (const entry of pastPayments()) enter(world, entry);
  const done = world.projects.filter(({ completedAt, cleanerId, teammate }) => completedAt && cleanerId === DEMO_CLEANER && !teammate);
  for (const project of done.sort((one, other) => Date.parse(one.end) - Date.parse(other.end))) enterEarnings(world, project);

  const ago = (days: number) => moment(Date.now() - days * DAY);
  for (const entry of world.ledger) if (entry.status === 'pending' && entry.earnedAt < ago(2.5)) entry.status = 'succeeded';
  payOut(world, { earnedBefore: ago(60), arrivesIn: -55 });
  payOut(world, { earnedBefore: ago(21), arrivesIn: -16 });
  payOut(world, { earnedBefore: ago(14), arrivesIn: -1 });
  payOut(world, { earnedBefore: ago(8), arrivesIn: 1, otherCents: 2550 });
  payOut(world, { earnedBefore: ago(5), arrivesIn: 4 });
  payOut(world, { earnedBefore: ago(2.5), arrivesIn: null });
}

type PayOut = { cleanerId?: number; earnedBefore?: string; arrivesIn: number | null; otherCents?: number };

/** Sends a cleaner what has arrived from the customers: one payout for each currency. */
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

/** Where the work itself is taxed: the property's state and its rate in percent. */
const salesTaxes: Readonly<Record<string, { state: string; rate: number }>> = {
  FL: { state: 'Florida', rate: 7 },
  CO: { state: 'Colorado', rate: 2.9 },
};

/** How an amount is divided, in whole cents: the platform's share of a job (more where it brought the two together), the state's of what is left, the cleaner's. */
export function sharesOf(world: World, { cents, kind, propertyId, cleanerId, customerId }: Entry) {
  const property = world.properties.find(({ id }) => id === propertyId);
  const [, state = ''] = /, ([A-Z]{2}) \d{5}, United States$/.exec(property?.address ?? '') ?? [];
  const salesTax = kind === 'project' || kind === 'bonus' ? salesTaxes[state] : undefined;
  const isFromMarketplace = connectionOf(world, cleanerId, customerId)?.fromMarketplace;
  const fee = kind === 'project' ? Math.round((cents * (isFromMarketplace ? 5 : 3)) / 100) : 0;
  const tax = salesTax ? Math.round(((cents - fee) * salesTax.rate) / 100) : 0;
  return { property, fee, cleaner: cents - fee, salesTax, tax, net: cents - fee - tax };
}

/** An amount as the platform writes it: "98.50". */
export const written = (cents: number) => (cents / 100).toFixed(2);

export const symbolOf = (currency: string) =>
  new Intl.NumberFormat('en-US', { style: 'currency', currency }).formatToParts(0).find(({ type }) => type === 'currency')?.value ??
  currency;
