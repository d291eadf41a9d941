/*
 * Reports money on its way to the cleaner's bank in three forms: the schedule of payouts, the
 * entries within one payout, and the payments still to come for the home screen. Payouts and
 * ledger entries are joined through `payoutId`, and amounts are the net shares from `sharesOf`. A
 * payout whose `arrivesOn` is null has no arrival date yet, and the lists place it after the dated
 * ones.
 */
import type { Payout as PayoutAnswer, PayoutDetailItem } from '../../../src/services/payments';
import { text } from '../../language';
import { DAY, dateWithYear, dayOf } from '../../times';
import type { World } from '../../world';
import { customerOf, nameOf, pictureOf } from '../customers';
import { formatCents, type Payout, sharesOf, symbolOf } from '../ledger';

/**
 * The link is stored on the entries only, so a payout's content has to be searched for in the
 * ledger.
 */
const entriesOf = ({ ledger }: World, { id }: Payout) => ledger.filter(({ payoutId }) => payoutId === id);

/** Returns the payouts that are on their way or arrived in the last seven days, by date. */
export const scheduleOf = (world: World, ownId: number): PayoutAnswer[] =>
  world.payouts
    .filter(({ cleanerId, arrivesOn }) => cleanerId === ownId && (arrivesOn === null || arrivesOn >= dayOf(Date.now() - 7 * DAY, 'UTC')))
    .sort((one, other) => ((one.arrivesOn ?? '9') < (other.arrivesOn ?? '9') ? -1 : 1))
    .map((payout) => {
      // Without an arrival date, the payout is pending, and the app gets a text in place of the
      // date and no formatted date.
      const { arrivesOn, otherCents, currency, destination } = payout;
      // The sum starts with the money from other sources. Net shares of 5000 and 3000 with 200
      // from elsewhere give 8200 cents.
      const cents = entriesOf(world, payout).reduce((sum, entry) => sum + sharesOf(world, entry).net, otherCents);
      return {
        id: payout.id,
        status: arrivesOn === null ? 'pending' : 'in_transit',
        amount: formatCents(cents),
        currency: symbolOf(currency),
        arrival_date: arrivesOn ?? 'Still processing',
        formatted_arrival_date: arrivesOn ? dateWithYear(arrivesOn) : undefined,
        destination,
        funds_from_other_sources: otherCents !== 0,
      };
    });

export function detailsOf(world: World, cleanerId: number, payoutId: string): PayoutDetailItem[] {
  // Another cleaner's payout is treated like an unknown id, and both give an empty list.
  const payout = world.payouts.find((one) => one.id === payoutId && one.cleanerId === cleanerId);
  if (!payout) return [];
  // Lists ledger entries only. If the payout has money from other sources, these amounts don't add
  // up to the one in the schedule.
  return entriesOf(world, payout).map((entry) => {
    const { property, net } = sharesOf(world, entry);
    return {
      amount: formatCents(net),
      currency: symbolOf(entry.currency),
      assignment_completed_at: dateWithYear(entry.earnedAt),
      customer_name: nameOf(customerOf(world, entry.customerId)),
      type: { project: 1, tip: 2, bonus: 3, reimbursement: 4 }[entry.kind],
      property_alias: property?.alias ?? null,
      project_id: entry.projectId,
    };
  });
}

/** In English, the app recognises "processing" by its small letters. */
const inSentence = (status: string) => status.charAt(0).toLowerCase() + status.slice(1);

/** Sorts after every date. */
const LATER = '9999';

/** Returns the payments that haven't reached the bank yet, in the home screen's order: by arrival date, then newest first. */
export const comingPayments = (world: World, cleanerId: number) =>
  world.ledger
    .filter((entry) => entry.cleanerId === cleanerId && (entry.status === 'pending' || entry.status === 'succeeded'))
    .map((entry) => ({ entry, payout: world.payouts.find(({ id }) => id === entry.payoutId) }))
    .filter(({ payout }) => !payout?.arrivesOn || payout.arrivesOn >= dayOf(Date.now(), 'UTC'))
    .reverse()
    .sort((one, other) => (one.payout?.arrivesOn ?? LATER).localeCompare(other.payout?.arrivesOn ?? LATER))
    .map(({ entry, payout }) => {
      // By now the order is fixed. Sorting keeps entries with equal dates in their previous order,
      // so reversing the ledger first puts the newest on top within each date. A payment is
      // 'scheduled' once its payout has an arrival date. Before that, with or without a payout, it
      // is 'processing'.
      const customer = customerOf(world, entry.customerId);
      return {
        id: entry.projectId ?? entry.id,
        customerName: nameOf(customer),
        customerImageUrl: pictureOf(customer),
        status: inSentence(text(payout?.arrivesOn ? 'paymentsStatus.scheduled' : 'payments_status.processing')),
        chargedAmount: formatCents(sharesOf(world, entry).net),
        currency: symbolOf(entry.currency),
        arrivalDate: payout?.arrivesOn ?? null,
      };
    });
