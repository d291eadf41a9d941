import { type ErrorHandling, http } from './http';
import type { OfferAnswer } from './marketplace';

/** Project on the home screen: accepted, or still waiting for the cleaner's answer. */
export type HomeProject = {
  /** Id of the assignment or project offer. */
  id: number;
  projectId: number;
  date: string;
  propertyTimezone?: string | null;
  propertyImageUrl?: string | null;
  propertyAlias: string;
  projectType: { key: string } | null;
  propertyOwnerName: string;
};

export type HomeOffer = Pick<
  OfferAnswer,
  | 'id'
  | 'address'
  | 'status'
  | 'sentAt'
  | 'distance'
  | 'isDistanceInMiles'
  | 'bedrooms'
  | 'beds'
  | 'bathrooms'
  | 'projectsPerMonth'
  | 'sizeFormatted'
  | 'isCreatedByAdmin'
  | 'read'
>;

/** Customer's payment on its way to the cleaner. */
export type HomePayout = {
  id: number | null;
  customerName?: string | null;
  customerImageUrl?: string | null;
  status: string;
  chargedAmount: string | number | null;
  currency?: string | null;
  arrivalDate?: string | null;
};

/** Data for the home screen's cards. The choice of cards depends on whether `marketplaceRequests` is missing or empty. */
export type HomeInfo = {
  assignments?: HomeProject[] | null;
  pendingProjectOffers?: HomeProject[] | null;
  pendingProjectOffersCount?: number | null;
  marketplaceRequests?: HomeOffer[] | null;
  payouts?: HomePayout[] | null;
};

export async function fetchHomeInfo(config?: ErrorHandling): Promise<HomeInfo> {
  const { data } = await http.get<HomeInfo>('/api/3.0/contractors/home-info', { answer: 'record', ...config });
  return data;
}
