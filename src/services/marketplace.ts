import { http, path } from './http';

export type ChargeType = 'FLAT' | 'HOURLY';

export type OfferType = 'pending' | 'teased' | 'bid_sent' | 'accepted' | 'lost' | 'expired';

/** What is told of a bid after the customer has decided. */
export type BidInformation = {
  bidValue: number | string;
  chargeType: ChargeType;
  projectsCompleted: number;
  badges: string[];
  timeToBidInMinutes: number;
};

export type OfferChecklist = { title: string; items: { id: number; description: string; is_subtitle: boolean | 0 | 1 }[] };

/** A customer's open project that the cleaner may bid on, as the platform sends it. */
export type OfferAnswer = {
  id: number;
  status: 'PENDING' | 'BID' | 'ACCEPTED' | 'REJECTED' | 'CANCELED';
  offerType: OfferType;
  marketplaceSearchRequestStatus?: string;
  read: boolean;
  expired: boolean;
  expiresAt: string | null;
  sentAt: string | null;
  bidAt: string | null;
  acceptedAt?: string | null;
  isCreatedByAdmin: boolean;
  isInstantBid: boolean;
  host_name: string;
  account_user_id: number;
  customer: { picture?: string | null; connectedSince?: string | null } | null;
  isStillConnectedToAccount: boolean;
  propertyId: number;
  propertyState: string | null;
  address: string;
  cityStateOnly: boolean;
  latitude: number | null;
  longitude: number | null;
  distance: number | null;
  isDistanceInMiles: boolean;
  bedrooms: number | null;
  beds?: number | null;
  bathrooms: number | null;
  sizeFormatted: string | null;
  /** Projects a month; the lists call it `projectsPerMonth`. */
  frequency?: number | null;
  projectsPerMonth?: number | null;
  /** Minutes; older answers call it `estimateZelmoverTime`. */
  estimateTurnoverTime?: number | null;
  estimateZelmoverTime?: number | null;
  isLaundryRequired: boolean;
  areSuppliesProvided: boolean;
  description?: string | null;
  notesFromCustomer: string;
  checklist: OfferChecklist | null;
  bidMin: number | string;
  bidMax: number | string;
  bidStatus: boolean;
  currency: string;
  bidValue: number | string | null;
  chargeType: ChargeType | null;
  message: string | null;
  isUSTaxableOffer: boolean;
  stateTaxFee: number;
  threadId?: string | null;
  winningBidInformation: BidInformation | null;
  losingBidInformation: BidInformation | null;
};

export type OffersAnswer = {
  offers: OfferAnswer[];
  currentPage: number;
  lastPage: number;
  total: number;
  pendingBidsCount: number;
  newOffersCount: number;
  unreadOffersCount: number;
  hasUpdatedServiceAreas: boolean;
  canInstantBid?: boolean;
  areInstantBidsEnabled?: boolean;
};

const requests = '/api/3.0/contractors/marketplace-requests';

/** Open offers and bids are "pending". */
export async function fetchOffers(type: string, page: number): Promise<OffersAnswer> {
  const { data } = await http.get<OffersAnswer>(requests, {
    answer: 'record',
    lists: ['offers'],
    errorHandle: false,
    params: { type, page },
  });
  return data;
}

export async function fetchUnreadOffersCount(): Promise<number | undefined> {
  const { data } = await http.get<{ unreadOffersCount?: number }>(requests, {
    answer: 'record',
    errorHandle: false,
    params: { onlyCount: true },
  });
  return data.unreadOffersCount;
}

export async function fetchOffer(id: number | string): Promise<OfferAnswer> {
  const { data } = await http.get<OfferAnswer>(path`/api/3.0/contractors/marketplace-requests/${id}`, {
    answer: 'record',
    errorHandle: false,
  });
  return data;
}

export type NewBid = {
  price: number | string;
  message: string;
  chargeType: ChargeType;
  stateTaxFee: number | string;
  /** The next bids begin with this message. */
  saveMessageFutureBids: boolean;
};

export type BidAnswer = { isFirstBidSinceEligible?: boolean; isSecondBidSinceEligible?: boolean };

export async function postBid(id: number, bid: NewBid): Promise<BidAnswer> {
  const body = { ...bid, runFilter: true };
  const { data } = await http.post<BidAnswer>(path`/api/3.0/contractors/marketplace-requests/${id}/bid`, body, { errorHandle: false });
  return data;
}

/** Rejects an offer, or cancels the bid on it. */
export async function postRejection(id: number, reason: string | null): Promise<void> {
  await http.post(path`/api/3.0/contractors/marketplace-requests/${id}/reject`, { reason });
}

/** The sales tax on what the cleaner receives for one price. */
export async function fetchSalesTax(propertyId: number, amount: number | string): Promise<number> {
  const { data } = await http.get<{ data: number }>(path`/api/3.0/tax-jar-api/calculate-fee/${propertyId}`, {
    answer: 'record',
    errorHandle: false,
    params: { amount },
  });
  return data.data;
}
