import { z } from 'zod';
import { sendOnce } from '../utils/sendOnce';
import { http } from './http';
import type { ChargeType } from './marketplace';

/** A number, or the text of a money field such as "12.50". */
export const amountShape = z.union([z.number(), z.string()]);

export type Amount = z.infer<typeof amountShape>;

export type TemplateOption = { id: number; bedrooms: number; bathrooms: number; beds: number };

export type InstantBidsSettings = {
  is_eligible_for_instant_bids?: boolean | null;
  settings?: {
    is_enabled: boolean | null;
    charge_type?: number;
    bid_message?: string;
    fee_per_extra_bed?: Amount;
    fee_per_extra_bathroom?: Amount;
    fee_per_extra_distance_unit?: Amount;
    templates?: { id: number; amount: number; template_option: Pick<TemplateOption, 'id' | 'bedrooms'> }[];
  };
  template_options?: TemplateOption[];
  distance_unit?: string;
  currency?: string;
};

/** Returns null or undefined if the cleaner has no settings. */
export async function fetchInstantBidsSettings(): Promise<InstantBidsSettings | null | undefined> {
  const { data } = await http.get<{ data?: InstantBidsSettings | null }>('/api/3.0/instant-bid-settings', {
    errorHandle: false,
    answer: 'record',
  });
  return data.data;
}

export type NewInstantBidsSettings = {
  charge_type: number;
  bid_message: string;
  fee_per_extra_bed: Amount;
  fee_per_extra_bathroom: Amount;
  fee_per_extra_distance_unit: Amount;
  templates: { template_option_id: number; amount: number }[];
};

/** Returns whether the settings were saved. Waits for an earlier save that is still in flight. */
export async function saveInstantBidsSettings(settings: NewInstantBidsSettings): Promise<boolean> {
  const save = async () => {
    const { data } = await http.put<{ data?: unknown }>('/api/3.0/instant-bid-settings', settings, { answer: 'record' });
    return Boolean(data.data);
  };
  return sendOnce('settings of instant bids', save, async () => false, settings);
}

export type PriceSuggestions = {
  currency: string;
  currency_symbol: string;
  template_price_suggestions?: { template_option_id: number; min: number; max: number; min_bid_price: number }[];
  add_fee_price_suggestions: { fee_type: 'extra_bed_fee' | 'extra_bathroom_fee' | 'extra_distance_unit_fee'; min: number; max: number }[];
};

export async function fetchPriceSuggestions(): Promise<PriceSuggestions> {
  const { data } = await http.get<{ data: PriceSuggestions }>('/api/3.0/instant-bid-settings/price-suggestions', { answer: 'record' });
  return data.data;
}

/** Returns the property sizes for which a fee can be set. */
export async function fetchTemplateOptions(): Promise<TemplateOption[]> {
  const { data } = await http.get<{ data: TemplateOption[] }>('/api/3.0/instant-bid-settings/template-options', {
    answer: 'record',
    lists: ['data'],
  });
  return data.data;
}

/** Returns whether the message may be sent to customers. Rejects if the server refuses it. */
export async function validateInstantBidMessage(message: string): Promise<boolean> {
  const { status } = await http.post('/api/3.0/instant-bid-settings/validate-message', { message });
  return status === 204;
}

/** No screen uses it yet. */
export async function markInstantBidReminderSeen(): Promise<void> {
  await http.post('/api/3.0/contractors/marketplace-requests/instant-bid-reminder-seen');
}

/** Fee for properties with this number of bedrooms. If it is 0, no bids are sent for them. */
export type SizeBid = {
  room_count: number;
  amount: Amount;
  status?: boolean | 0;
  /** Unused: always false. */
  error?: boolean;
};

export async function fetchSizeBids(): Promise<SizeBid[]> {
  const { data } = await http.get<SizeBid[]>('/api/3.0/contractor-instant-bids', { answer: 'list' });
  return data;
}

export type InstantBidsStatus = { charge_type?: ChargeType; status: boolean | 0 | 1; message?: string | null };

export async function fetchInstantBidsStatus(): Promise<InstantBidsStatus> {
  const { data } = await http.get<InstantBidsStatus>('/api/3.0/contractor-instant-bids/status', { answer: 'record' });
  return data;
}

export type NewSizeBids = {
  bids: { quantity: number; amount: number }[];
  /** 0 for a price per project, 1 for a price per hour. */
  bidType: 0 | 1;
  message: string;
  status: boolean;
};

/** Waits for an earlier save that is still in flight. */
export async function saveSizeBids(bids: NewSizeBids): Promise<void> {
  await sendOnce(
    'instant bids by size',
    () => http.post('/api/3.0/contractor-instant-bids/create', bids),
    async () => false,
    bids,
  );
}

export async function changeInstantBidsStatus(status: boolean): Promise<void> {
  const change = () => http.post('/api/3.0/contractor-instant-bids/change-status', { status });
  const isChanged = async () => Number((await fetchInstantBidsStatus()).status) === Number(status);
  await sendOnce('switch of instant bids', change, isChanged, status);
}

/** Returns what other cleaners bid, by the property's number of bedrooms. */
export async function fetchSuggestedBids(): Promise<(number | undefined)[]> {
  const { data } = await http.get<({ suggested_bid: number } | null)[]>('/api/3.0/rooms', { answer: 'list', positional: [''] });
  return data.map((room) => room?.suggested_bid);
}
