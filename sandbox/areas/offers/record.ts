/*
 * Turns a stored offer into the answer that the cleaner's app receives. The code here changes
 * nothing in the world: stage, status and expiry are worked out on each call, so an offer can
 * expire without any update to it. `recordOf` looks up the property, its host and the connection,
 * takes the two labels from `stageOf` and `statusOf`, and lets the accepted stage decide how much
 * about the host is filled in. The comparison of bids is added last, and `usualPrice` also serves
 * the code that creates the sample offers.
 */
import type { OfferAnswer, OfferType } from '../../../src/services/marketplace';
import { HOUR, MINUTE, utcText } from '../../times';
import type { World } from '../../world';
import type { Account } from '../accounts';
import { connectionOf, customerOf, nameOf, pictureOf } from '../customers';
import { propertyOf, sizeOf } from '../projects/event';
import { taskOf } from '../projects/work';
import type { Offer } from './offer';

/**
 * An offer without a bid and one with a bid expire by the same field, so whoever stores a bid has
 * to move `expiresAt` as well.
 */
const hasExpired = ({ expiresAt }: Offer) => Date.parse(expiresAt) < Date.now();

/**
 * The order of the checks matters. An answered offer keeps its outcome after `expiresAt` has
 * passed, and an unanswered one counts as expired even if it holds a bid. The account only matters
 * for an open offer without a bid: outside the marketplace it is 'teased', unless staff sent it.
 */
export function stageOf(offer: Offer, { contractor }: Account): OfferType {
  if (offer.outcome) return offer.outcome;
  if (hasExpired(offer)) return 'expired';
  if (offer.bid) return 'bid_sent';
  return contractor.is_marketplace_cleaner || offer.isCreatedByAdmin ? 'pending' : 'teased';
}

/**
 * Looks at neither expiry nor a lost outcome, so a lost bid still gives 'BID' here while `stageOf`
 * gives 'lost'. Rejection is tested first and therefore wins over any outcome.
 */
export function statusOf({ rejectedAt, bid, outcome }: Offer): OfferAnswer['status'] {
  if (rejectedAt) return bid ? 'CANCELED' : 'REJECTED';
  if (outcome === 'accepted') return 'ACCEPTED';
  return bid ? 'BID' : 'PENDING';
}

/**
 * A state that has no entry here gives null as `propertyState`.
 */
const states: Readonly<Record<string, string>> = { FL: 'Florida' };

/**
 * Two bedrooms give 60 + 70 = 130. `recordOf` then suggests bids from 117 to 143, which is ten
 * percent to either side.
 */
export const usualPrice = ({ bedrooms }: { bedrooms: number }) => 60 + 35 * bedrooms;

/**
 * Formats a zero only to pick the currency part out of the result, so 'USD' gives '$'. A malformed
 * currency code makes `Intl.NumberFormat` throw, and the fallback doesn't catch that.
 */
export const symbolOf = (currency: string) =>
  new Intl.NumberFormat('en-US', { style: 'currency', currency }).formatToParts(0).find(({ type }) => type === 'currency')?.value ?? '$';

/** Returns an offer as the cleaner sees it. The address is only included once the host has accepted their bid. */
export function recordOf(world: World, offer: Offer, account: Account): OfferAnswer {
  const property = propertyOf(world, offer);
  const host = customerOf(world, property.ownerId);
  const connection = connectionOf(world, account.id, host.userId);
  const offerType = stageOf(offer, account);
  // This one flag releases the host's full name, picture and full address together, along with the
  // time of acceptance. It follows the stage, not the status.
  const isAccepted = offerType === 'accepted';
  // Expects street, city and state in this order, separated by a comma and a space. Of the third
  // part, only the first two letters are used, as the state's code.
  const [street = '', city = '', state = ''] = property.address.split(', ');
  const isInMiles = account.contractor.usesMiles === 1;
  const { bid } = offer;
  const price = usualPrice(property);
  return {
    id: offer.id,
    status: statusOf(offer),
    offerType,
    marketplaceSearchRequestStatus: offer.outcome ? 'COMPLETED' : hasExpired(offer) ? 'EXPIRED' : 'ACTIVE',
    read: offer.isRead,
    expired: hasExpired(offer),
    expiresAt: offer.expiresAt,
    sentAt: offer.sentAt,
    bidAt: bid?.sentAt ?? null,
    acceptedAt: isAccepted ? offer.decidedAt : null,
    isCreatedByAdmin: offer.isCreatedByAdmin,
    isInstantBid: bid?.isInstant ?? false,
    host_name: isAccepted ? nameOf(host) : host.firstName,
    account_user_id: host.userId,
    customer: { picture: isAccepted ? pictureOf(host) : null, connectedSince: null },
    isStillConnectedToAccount: Boolean(connection),
    propertyId: property.id,
    propertyState: states[state.slice(0, 2)] ?? null,
    address: isAccepted ? property.address : `${city}, ${state.slice(0, 2)}`,
    cityStateOnly: !isAccepted && street !== '',
    latitude: property.latitude,
    longitude: property.longitude,
    distance: distanceOf(account.contractor, property, isInMiles),
    isDistanceInMiles: isInMiles,
    bedrooms: property.bedrooms,
    beds: property.beds,
    bathrooms: property.bathrooms,
    sizeFormatted: sizeOf(property),
    frequency: offer.projectsPerMonth,
    projectsPerMonth: offer.projectsPerMonth,
    estimateTurnoverTime: 60 + 30 * property.bedrooms,
    isLaundryRequired: property.id % 2 === 0,
    areSuppliesProvided: property.id % 3 !== 0,
    notesFromCustomer: offer.notes,
    checklist:
      property.checklist.length > 0
        ? {
            title: `${property.alias} checklist`,
            items: property.checklist.map(taskOf).map(({ description, is_subtitle }, i) => ({ id: i + 1, description, is_subtitle })),
          }
        : null,
    bidMin: Math.round(price * 0.9),
    bidMax: Math.round(price * 1.1),
    bidStatus: true,
    currency: symbolOf(property.currency),
    bidValue: bid?.price ?? null,
    chargeType: bid?.chargeType ?? null,
    message: bid?.message ?? null,
    isUSTaxableOffer: true,
    stateTaxFee: bid?.stateTaxFee ?? 0,
    ...comparisonOf(offer, account),
  };
}

/**
 * Both keys are present in either case, as null unless a bid has lost. The winning bid is made up
 * from the cleaner's own: a bid of 260 lost to one of 234.
 */
function comparisonOf({ outcome, bid, sentAt }: Offer, { contractor }: Account) {
  if (outcome !== 'lost' || !bid) return { winningBidInformation: null, losingBidInformation: null };
  return {
    winningBidInformation: {
      bidValue: Math.round(bid.price * 0.9),
      chargeType: bid.chargeType,
      projectsCompleted: 312,
      badges: ['BONDING', 'BACKGROUND_CHECK', 'LICENSE'],
      timeToBidInMinutes: 14,
    },
    losingBidInformation: {
      bidValue: bid.price,
      chargeType: bid.chargeType,
      projectsCompleted: contractor.projects_completed,
      badges: contractor.badges,
      timeToBidInMinutes: Math.round((Date.parse(bid.sentAt) - Date.parse(sentAt)) / MINUTE),
    },
  };
}

type Place = { latitude: number | null; longitude: number | null };

/** Returns miles or kilometres, rounded to one decimal. */
function distanceOf(from: Place, to: Place, inMiles: boolean) {
  // Coordinates are expected in pairs, so only the latitudes are tested. Without them there is no
  // distance, which differs from a distance of 0.
  if (from.latitude === null || to.latitude === null) return null;
  // Converts degrees to kilometres on a flat plane, which is close enough for the short distances
  // between a cleaner and a home.
  const height = (to.latitude - from.latitude) * 111.2;
  // Degrees of longitude get narrower towards the poles, hence the cosine of the latitude, which
  // `Math.cos` needs in radians.
  const width = (Number(to.longitude) - Number(from.longitude)) * 111.2 * Math.cos((from.latitude * Math.PI) / 180);
  // Rounding a tenfold value and dividing by 10 leaves one decimal, and 6.214 also converts to
  // miles. A tenth of a degree to the north is 11.12 km, which gives 11.1 km or 6.9 miles.
  return Math.round(Math.hypot(height, width) * (inMiles ? 6.214 : 10)) / 10;
}

/** Returns the time until which a host can answer a bid. */
export const answerTime = () => utcText(Date.now() + 48 * HOUR);
