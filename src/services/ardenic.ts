import { http } from './http';

/** The current offer of the sibling marketplace for move-out cleanings. */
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

/** The password is there for a new account alone, and told only once. */
export type ArdenicAccount = { email: string; password?: string | null; alreadyHadRotamint: boolean };

/** What others ask there for an hour's work of one person. */
export type ArdenicPriceRange = { lowerAverage: number; upperAverage: number };

/** Nothing when there is no offer. */
export async function fetchArdenicOffer(): Promise<ArdenicOffer | undefined> {
  const { data } = await http.get<{ data?: ArdenicOffer | null }>('/api/3.0/cleaner/marketplace-offers-ardenic', { answer: 'record' });
  return data.data ?? undefined;
}

/** Opens the cleaner's account there. The platform doesn't always describe it. */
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
