/*
 * Reads the cleaner's money from the server and changes nothing there: scheduled payouts, the
 * filtered history, and properties to filter by. The `id` of a payout leads to the payments inside
 * it through `fetchPayoutDetails`. The history comes in pages, while the other requests return
 * plain arrays.
 */
import { type QueryParams, queryString } from '../utils/queryString';
import { http, path } from './http';

/** Money on its way to the cleaner. `arrival_date` may be the text "still processing". */
export type Payout = {
  id: number | string;
  status: string;
  /**
   * Null and text are both possible, so check and convert before calculating. The same holds for
   * the amounts in the types below.
   */
  amount: number | string | null;
  currency: string | null;
  arrival_date?: string | null;
  formatted_arrival_date?: string | null;
  destination: string | null;
  funds_from_other_sources?: boolean;
};

export type PaymentItem = {
  /**
   * Can be null, so it can't serve alone as a unique key of a row.
   */
  id: number | string | null;
  status: string | null;
  customer_name: string | null;
  formatted_payment_date: string | null;
  amount: number | string | null;
  currency: string | null;
  type: number;
  project_type?: { key: string } | null;
  platform_fee?: number | string | null;
  cleaner_amount?: number | string | null;
  property_alias?: string | null;
  is_us_taxable_property?: boolean;
  property_state_fee?: number | string | null;
  property_state?: string | null;
  state_fee_rate?: number | null;
  amount_after_fees?: number | string | null;
  description?: string | null;
};

/** Filters of the payment history. The keys are used in the URL; those without a value are left out. */
export type HistoryFilterParams = {
  /**
   * Ids of customers and properties are numbers, but those of projects are strings. Values read
   * back from a URL are text and need converting to match.
   */
  customers_ids?: number[];
  date_end?: string;
  date_start?: string;
  limit?: number;
  logs_statuses?: string[];
  period?: string;
  project_types?: number[];
  projects_ids?: string[];
  properties_ids?: number[];
};

export type PaymentHistoryPage = { payments: PaymentItem[]; currentPage: number; lastPage: number; total: number };

export async function fetchPayoutsSchedule(): Promise<Payout[]> {
  const { data } = await http.get<Payout[]>('/api/3.0/contractors/payouts-schedule', { answer: 'list' });
  return data;
}

export const paymentHistoryPath = '/api/3.0/contractors/paginated-payouts-history';

export async function fetchPaymentHistory(params: QueryParams): Promise<PaymentHistoryPage> {
  // The filters become part of the address itself, instead of going through `params` as in
  // `fetchProperties`. Passing them in both ways would send them twice.
  const { data } = await http.get<PaymentHistoryPage>(`${paymentHistoryPath}?${queryString(params, '[]')}`, {
    answer: 'record',
    lists: ['payments'],
  });
  return data;
}

/** Payment that is part of a payout. */
export type PayoutDetailItem = {
  amount: number | string | null;
  currency: string | null;
  assignment_completed_at: string | null;
  customer_name: string | null;
  type: number;
  property_alias: string | null;
  project_id?: number | null;
};

export async function fetchPayoutDetails(payoutId: number | string): Promise<PayoutDetailItem[]> {
  // The answer is the array itself, so there is no wrapper to unpack and no total of the payout.
  const { data } = await http.get<PayoutDetailItem[]>(path`/api/3.0/contractors/payments/get-payout-details/${payoutId}`, {
    answer: 'list',
  });
  return data;
}

/** Finds properties where the cleaner has worked, by a part of their name. */
export async function fetchProperties(query: string): Promise<{ id: number; alias: string }[]> {
  // Each call sends a request, even for an empty `query`. Answers to quick typing may arrive out
  // of order, so the caller has to ignore outdated ones.
  const { data } = await http.get<{ id: number; alias: string }[]>('/api/3.0/cleaner/properties', { answer: 'list', params: { query } });
  return data;
}
