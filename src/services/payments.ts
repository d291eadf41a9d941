/** Money on its way to the cleaner; `arrival_date` may be the text "still processing". */
export type Payout = {
  id: number | string;
  status: string;
  amount: number | string;
  currency: string;
  arrival_date?: string;
  formatted_arrival_date?: string;
  destination: string;
  funds_from_other_sources?: boolean;
};

export type PaymentItem = {
  id: number | string;
  status: string;
  customer_name: string;
  formatted_payment_date: string;
  amount: number | string;
  currency: string;
  type: number;
  project_type?: { key: string } | null;
  platform_fee?: number | string | null;
  cleaner_amount?: number | string | null;
  property_alias?: string | null;
  is_us_taxable_property?: boolean;
  property_state_fee?: number | string | null;
  property_state?: string | null;
  state_fee_rate?: number | null;
};

export type PaymentHistoryPage = { payments: PaymentItem[]; currentPage: number; lastPage: number; total: number };
