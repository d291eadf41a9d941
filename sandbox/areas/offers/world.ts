/*
 * Creates the offers that a sandbox world starts with. Their times are counted from the moment
 * `offersWorld` runs, so the intended stages hold on whatever day that happens. A few offers are
 * written out by hand, and the homes on the market supply the rest, with `laterStage` moving some
 * of them past the first stage.
 */
import { DAY, utcText } from '../../times';
import { homesOnMarket, UNSEEN_HOME } from '../projects/homesOnMarket';
import { type Bid, type Offer, offer } from './offer';
import { usualPrice } from './record';

/**
 * The tax is 7 percent of 95 percent of the price, rounded to two decimals: a price of 260 gives
 * 17.29. `fields` is spread last and can replace any of these values.
 */
const bid = (price: number, daysAgo: number, fields: Partial<Bid> = {}): Bid => ({
  price,
  chargeType: 'FLAT',
  message: 'I live ten minutes away and would love to look after your home.',
  stateTaxFee: Math.round(price * 0.95 * 7) / 100,
  sentAt: days(-daysAgo),
  isInstant: false,
  ...fields,
});

/**
 * Takes fractions and negative counts: `days(-1)` is this time yesterday, and `days(1.5)` is 36
 * hours from now.
 */
const days = (count: number) => utcText(Date.now() + count * DAY);

/** One offer at each stage, then enough for several pages. */
const offers = (): Offer[] => [
  offer(9001, { propertyId: 701, notes: 'The doorman has the key. Please take your shoes off: the floor is new.' }),
  offer(9002, { propertyId: 702, isRead: true, plan: { answer: 'lost', seconds: 20 } }),
  offer(9003, {
    propertyId: 703,
    isRead: true,
    sentAt: days(-1),
    expiresAt: days(1.5),
    bid: bid(65, 0.5),
    plan: { answer: null, seconds: 0 },
  }),
  offer(9004, {
    propertyId: 704,
    isRead: true,
    sentAt: days(-4),
    expiresAt: days(-1),
    bid: bid(260, 3),
    outcome: 'lost',
    decidedAt: days(-2),
  }),
  offer(9005, { propertyId: 705, isRead: true, sentAt: days(-6), expiresAt: days(-3), bid: bid(95, 5) }),
  offer(9006, {
    propertyId: 607,
    isRead: true,
    sentAt: days(-14),
    expiresAt: days(-11),
    bid: bid(160, 13),
    outcome: 'accepted',
    decidedAt: days(-12),
  }),
  ...homesOnMarket()
    .filter(({ id }) => id !== UNSEEN_HOME)
    .map((home, i) =>
      offer(9101 + i, {
        propertyId: home.id,
        sentAt: days(-1 - i / 12),
        isRead: i > 3,
        isCreatedByAdmin: i === 1,
        projectsPerMonth: 2 + (i % 7),
        plan: { answer: i % 3 === 2 ? 'lost' : 'accepted', seconds: 20 },
        ...laterStage(home, i),
      }),
    ),
  // Shown to a cleaner outside the marketplace, as a reason to join.
  offer(9201, { propertyId: 701, cleanerId: 10 }),
];

/**
 * The result is spread over the other fields, so it must set everything that a stage depends on,
 * including `expiresAt`. Homes 5, 14, 23 and so on have an open hourly bid, sent a day ago with a
 * day left, which matches the 48 hours of `answerTime`. Homes 7, 16, 25 and so on have lost with a
 * bid of 25 above the usual price.
 */
function laterStage(home: { bedrooms: number }, i: number): Partial<Offer> {
  if (i % 9 === 5) return { bid: bid(35, 1, { chargeType: 'HOURLY', isInstant: i === 5 }), expiresAt: days(1) };
  if (i % 9 === 7) return { bid: bid(usualPrice(home) + 25, 4), outcome: 'lost', decidedAt: days(-3), expiresAt: days(-2) };
  return {};
}

/**
 * Builds new objects on each call, so worlds don't share offers and changing one world leaves the
 * others as they were.
 */
export const offersWorld = () => ({
  offers: offers(),
});
