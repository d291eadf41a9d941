import { http } from './http';

/** Current offer of Ardenic, the sibling marketplace for move-out cleanings. */
export type ArdenicOffer = {
  cityStateOnly: string;
  expires: string;
  distance: number;
  isDistanceInMiles: boolean;
  bedrooms: number;
  bathrooms: number;
  /** In square feet. */
  size?: number | null;
  latitude: number;
  longitude: number;
};

/** `password` is only set for a new account, and only in this response. */
export type ArdenicAccount = { email: string; password?: string | null; alreadyHadRotamint: boolean };

/** Average rates of cleaners there, per person and hour. */
export type ArdenicPriceRange = { lowerAverage: number; upperAverage: number };

export async function fetchArdenicOffer(): Promise<ArdenicOffer | undefined> {
  const { data } = await http.get<{ data?: ArdenicOffer | [] | null }>('/api/3.0/cleaner/marketplace-offers-ardenic', { answer: 'record' });
  return Array.isArray(data.data) ? undefined : (data.data ?? undefined);
}

/** Creates the cleaner's Ardenic account. The response doesn't always describe it. */
export async function joinArdenic(hourlyPricePerPerson: number): Promise<ArdenicAccount | undefined> {
  const { data } = await http.post<{ data?: ArdenicAccount }>(
    '/api/3.0/cleaner/settings/integrations/opt-in-ardenic',
    { hourlyPricePerPerson },
    { answer: 'record' },
  );
  return data.data;
}

export async function fetchArdenicPriceRange(): Promise<ArdenicPriceRange> {
  const { data } = await http.get<{ data: ArdenicPriceRange }>('/api/3.0/ardenic/get-average-price-range', { answer: 'record' });
  return data.data;
}
