/*
 * Loads marketplace offers and sends the cleaner's decisions about them. An offer's `id` from a
 * list leads to its details, to a bid or to a rejection, and its `propertyId` leads to the sales
 * tax for an amount. Nothing is cached here, so an offer that was loaded before a bid or rejection
 * keeps its old values until it is fetched again. Except for `postRejection`, the requests set
 * `errorHandle: false` and leave failures to the caller.
 */
import { http, path } from './http';

export type ChargeType = 'FLAT' | 'HOURLY';

export type OfferType = 'pending' | 'teased' | 'bid_sent' | 'accepted' | 'lost' | 'expired';

/** Details of a bid that are shown after the customer's decision. */
export type BidInformation = {
  /**
   * Amounts may arrive as text. Convert them before adding, because "20" + 5 gives "205".
   */
  bidValue: number | string;
  chargeType: ChargeType;
  projectsCompleted: number;
  badges: string[];
  timeToBidInMinutes: number;
};

/**
 * `is_subtitle` may be a number, so test whether it is truthy: `=== true` would miss 1.
 */
export type OfferChecklist = { title: string; items: { id: number; description: string | null; is_subtitle: boolean | 0 | 1 }[] };

/** Marketplace offer, as the server sends it: an invitation to bid on the work for a property. */
export type OfferAnswer = {
  id: number;
  status: 'PENDING' | 'BID' | 'ACCEPTED' | 'REJECTED' | 'CANCELED';
  /**
   * Not a copy of `status`: "lost", "expired" and "teased" exist only here.
   */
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
  /**
   * The number has no fixed unit. Read it together with `isDistanceInMiles`, and expect null.
   */
  distance: number | null;
  isDistanceInMiles: boolean;
  bedrooms: number | null;
  beds?: number | null;
  bathrooms: number | null;
  sizeFormatted: string | null;
  /** Projects per month. In lists, the server calls it `projectsPerMonth`. */
  frequency?: number | null;
  /**
   * Code that shows offers from both sources has to look at both fields. `??` keeps a frequency of
   * 0, which `||` would skip.
   */
  projectsPerMonth?: number | null;
  /** In minutes. Older responses call it `estimateZelmoverTime`. */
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
  /**
   * Null is possible here, unlike in `BidInformation`, so check it before formatting or
   * calculating.
   */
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

/**
 * Shared by the list and the count. The requests for a single offer spell the address out again,
 * so a change has to be made there, too.
 */
const requests = '/api/3.0/contractors/marketplace-requests';

/** `type` is "accepted", or "pending" for all others, including lost and expired ones. */
export async function fetchOffers(type: string, page: number): Promise<OffersAnswer> {
  // `lists` names the array inside the answer and has to match the field in `OffersAnswer`.
  const { data } = await http.get<OffersAnswer>(requests, {
    answer: 'record',
    lists: ['offers'],
    errorHandle: false,
    params: { type, page },
  });
  return data;
}

export async function fetchUnreadOffersCount(): Promise<number | undefined> {
  // Same address as the list. `onlyCount` makes the difference, and no `type` or `page` is sent.
  const { data } = await http.get<{ unreadOffersCount?: number }>(requests, {
    answer: 'record',
    errorHandle: false,
    params: { onlyCount: true },
  });
  // Undefined means that the answer had no count, which is not the same as 0 unread offers.
  return data.unreadOffersCount;
}

export async function fetchOffer(id: number | string): Promise<OfferAnswer> {
  const { data } = await http.get<OfferAnswer>(path`/api/3.0/contractors/marketplace-requests/${id}`, {
    answer: 'recordWithId',
    errorHandle: false,
  });
  return data;
}

export type NewBid = {
  price: number | string;
  message: string;
  chargeType: ChargeType;
  stateTaxFee: number | string;
  /** Whether to suggest this message for the next bids. */
  saveMessageFutureBids: boolean;
};

/**
 * Both flags are optional, so an empty object is a valid answer and means neither.
 */
export type BidAnswer = { isFirstBidSinceEligible?: boolean; isSecondBidSinceEligible?: boolean };

export async function postBid(id: number, bid: NewBid): Promise<BidAnswer> {
  // `runFilter` comes after the spread, so it is true whatever the bid contains.
  const body = { ...bid, runFilter: true };
  const { data } = await http.post<BidAnswer>(path`/api/3.0/contractors/marketplace-requests/${id}/bid`, body, { errorHandle: false });
  return data;
}

/** Rejects an offer, or cancels the bid on it. */
export async function postRejection(id: number, reason: string | null): Promise<void> {
  // `reason` stays in the body when it is null. Failures get the default handling here, so a
  // caller that also shows a message may show a second one.
  await http.post(path`/api/3.0/contractors/marketplace-requests/${id}/reject`, { reason });
}

export async function fetchSalesTax(propertyId: number, amount: number | string): Promise<number> {
  // The body wraps the bare number in `data`, hence `data.data` below: first the body, then the
  // fee.
  const { data } = await http.get<{ data: number }>(path`/api/3.0/tax-jar-api/calculate-fee/${propertyId}`, {
    answer: 'record',
    errorHandle: false,
    params: { amount },
  });
  return data.data;
}
