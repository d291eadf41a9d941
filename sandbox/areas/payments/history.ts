/*
 * Answers queries about a cleaner's past payments, as a page for the app or as a CSV file. Both
 * start with `findPayments`, which filters and sorts the ledger, and pass the entries through
 * `itemOf`, so they show the same amounts for the same entry. Amounts stay in cents until `itemOf`
 * formats them.
 */
import type { PaymentHistoryPage, PaymentItem } from '../../../src/services/payments';
import { dateWithYear, dayOf, utcText } from '../../times';
import type { World } from '../../world';
import { customerOf, nameOf } from '../customers';
import { type Entry, formatCents, sharesOf, symbolOf } from '../ledger';

/** Lists arrive as repeated keys with `[]` after the name. A list with one value arrives as a string. */
type Query = Record<string, string | string[] | undefined>;

/**
 * `detailsOf` in `payouts.ts` repeats these numbers, so a change has to be made in both places.
 */
const types = { project: 1, tip: 2, bonus: 3, reimbursement: 4 };

/**
 * Takes the amounts from `sharesOf` instead of calculating them here. A fee of zero becomes null,
 * and the fields about state tax are null unless `sharesOf` returns a sales tax. An entry that
 * belongs to no project gets '-' as its id.
 */
export function itemOf(world: World, entry: Entry): PaymentItem {
  const { property, fee, cleaner, salesTax, tax, net } = sharesOf(world, entry);
  return {
    id: entry.projectId ?? '-',
    status: entry.status,
    customer_name: nameOf(customerOf(world, entry.customerId)),
    formatted_payment_date: dateWithYear(entry.earnedAt),
    amount: formatCents(entry.cents),
    currency: symbolOf(entry.currency),
    type: types[entry.kind],
    project_type: entry.projectType ? { key: entry.projectType } : null,
    platform_fee: fee ? formatCents(fee) : null,
    cleaner_amount: formatCents(cleaner),
    property_alias: property?.alias ?? null,
    is_us_taxable_property: salesTax !== undefined,
    property_state_fee: salesTax ? formatCents(tax) : null,
    property_state: salesTax?.state ?? null,
    state_fee_rate: salesTax?.rate ?? null,
    amount_after_fees: salesTax ? formatCents(net) : null,
    description: entry.description,
  };
}

/** Returns the cleaner's payments that match a query, newest first. */
export function findPayments(world: World, cleanerId: number, query: Query): Entry[] {
  // Brings the three possible forms to a list: a missing key gives an empty one, a single string
  // gives a list of one, and a list stays as it is.
  const chosen = (name: string) => [query[`${name}[]`] ?? []].flat();
  // The names on the left must keep the order of the keys below. The cast would hide a mix-up from
  // the type checker.
  const [customers, statuses, projects, types, properties] = [
    'customers_ids',
    'logs_statuses',
    'projects_ids',
    'project_types',
    'properties_ids',
  ].map(chosen) as [string[], string[], string[], string[], string[]];
  // An empty list means no restriction. Ids are compared as text, because the query only holds
  // text.
  const has = (list: string[], value: string | number | null | undefined) => list.length === 0 || list.includes(String(value));
  // Only the CSV download sends `succeeded` and `voided`.
  const included =
    query.succeeded === undefined
      ? null
      : [...(query.succeeded === 'true' ? ['succeeded', 'paid'] : []), ...(query.voided === 'true' ? ['voided'] : [])];
  const isInPeriod = periodOf(query);
  const search = String(query.search ?? '')
    .trim()
    .toLowerCase();

  // `filter` returns a new array, so the sorting below doesn't reorder the ledger itself.
  return world.ledger
    .filter((entry) => {
      const customer = customerOf(world, entry.customerId);
      const property = world.properties.find(({ id }) => id === entry.propertyId);
      // An entry must pass every condition. The search covers customer, property and project
      // number in one text, so '#48' finds projects whose number starts with 48.
      return (
        entry.cleanerId === cleanerId &&
        has(customers, customer.id) &&
        (statuses.includes('all') || has(statuses, entry.status)) &&
        (included?.includes(entry.status) ?? true) &&
        has(projects, entry.projectId) &&
        has(types, world.projectTypes.find(({ key }) => key === entry.projectType)?.id) &&
        has(properties, entry.propertyId) &&
        isInPeriod(entry.earnedAt.slice(0, 10)) &&
        `${nameOf(customer)} ${property?.alias} #${entry.projectId}`.toLowerCase().includes(search)
      );
    })
    .sort((one, other) => (one.earnedAt < other.earnedAt ? 1 : -1));
}

/**
 * Returns a test for days written as year, month and day. The named periods compare the beginning
 * of that text: in March, `lastMonth` is the year followed by '-02', and `yearToDate` is the year
 * alone.
 */
function periodOf({ period, date_start, date_end }: Query): (day: string) => boolean {
  const today = dayOf(Date.now(), 'UTC');
  const year = Number(today.slice(0, 4));
  // One millisecond before this month began in UTC lies in the previous month, which also gives
  // the right year in January.
  const endOfLastMonth = new Date(`${today.slice(0, 7)}-01T00:00:00Z`).getTime() - 1;
  const starts: Record<string, string> = {
    currentMonth: today.slice(0, 7),
    lastMonth: utcText(endOfLastMonth).slice(0, 7),
    yearToDate: `${year}`,
    lastYear: `${year - 1}`,
  };
  // Both ends are included. Comparing as text works because the parts run from year to day with a
  // fixed length.
  if (period === 'custom') return (day) => day >= String(date_start) && day <= String(date_end);
  return (day) => day.startsWith(starts[String(period)] ?? '');
}

/**
 * With 32 matches and a limit of 15, `lastPage` is 3, and page 3 holds the last two. Without
 * matches, `lastPage` is still 1. Only the entries of the requested page are converted.
 */
export function historyPage(world: World, cleanerId: number, query: Query): PaymentHistoryPage {
  const found = findPayments(world, cleanerId, query);
  const limit = Number(query.limit ?? 15);
  const currentPage = Number(query.page ?? 1);
  const payments = found.slice((currentPage - 1) * limit, currentPage * limit).map((entry) => itemOf(world, entry));
  return { payments, currentPage, lastPage: Math.max(1, Math.ceil(found.length / limit)), total: found.length };
}

const columns = [
  'id',
  'formatted_payment_date',
  'customer_name',
  'property_alias',
  'status',
  'currency',
  'amount',
  'cleaner_amount',
] as const;

/** Returns the payments as CSV. An apostrophe prevents spreadsheets from treating a text as a formula. */
export function csvOf(world: World, cleanerId: number, query: Query) {
  // Adds the apostrophe first, then doubles the quotation marks and wraps the whole in quotation
  // marks, so commas and line breaks stay within the cell. The text =1+1 becomes "'=1+1", and null
  // becomes an empty cell.
  const cell = (value: unknown) =>
    `"${String(value ?? '')
      .replace(/^[=+\-@]/, "'$&")
      .replaceAll('"', '""')}"`;
  // Exports every match, not just one page.
  const rows = findPayments(world, cleanerId, query).map((entry) => {
    const item = itemOf(world, entry);
    return columns.map((column) => cell(item[column])).join(',');
  });
  return [columns.join(','), ...rows].join('\r\n');
}
