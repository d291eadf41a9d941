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
