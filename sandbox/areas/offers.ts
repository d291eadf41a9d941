import type { ChargeType } from '../../src/services/marketplace';
import { DAY, HOUR, moment } from '../times';
import { DEMO_CLEANER } from './accounts';

export type Bid = { price: number; chargeType: ChargeType; message: string; sentAt: string; isInstant: boolean };

/** A host's search for a cleaner, as it stands for one cleaner who may bid on it. Where and whose it is follows from its property. */
export type Offer = {
  id: number;
  cleanerId: number;
  propertyId: number;
  sentAt: string;
  expiresAt: string;
  isRead: boolean;
  rejectedAt: string | null;
  bid: Bid | null;
  /** How the host has answered the bid. */
  outcome: 'accepted' | 'lost' | null;
  decidedAt: string | null;
  /** What the host will do with a bid, and how many seconds after it. */
  plan: { answer: 'accepted' | 'lost' | null; seconds: number };
};

export function offer(id: number, fields: Partial<Offer> & Pick<Offer, 'propertyId'>): Offer {
  return {
    id,
    cleanerId: DEMO_CLEANER,
    sentAt: moment(Date.now() - HOUR),
    expiresAt: moment(Date.now() + 3 * DAY),
    isRead: false,
    rejectedAt: null,
    bid: null,
    outcome: null,
    decidedAt: null,
    plan: { answer: 'accepted', seconds: 20 },
    ...fields,
  };
}

const bid = (price: number, daysAgo: number): Bid => ({
  price,
  chargeType: 'FLAT',
  message: 'I live ten minutes away and would love to look after your home.',
  sentAt: moment(Date.now() - daysAgo * DAY),
  isInstant: false,
});

const days = (count: number) => moment(Date.now() + count * DAY);

/** One at each stage. */
const offers = (): Offer[] => [
  offer(9001, { propertyId: 701 }),
  offer(9002, { propertyId: 702, isRead: true, plan: { answer: 'lost', seconds: 20 } }),
  offer(9003, { propertyId: 703, isRead: true, sentAt: days(-1), bid: bid(115, 0.5), plan: { answer: null, seconds: 0 } }),
  offer(9004, { propertyId: 704, isRead: true, sentAt: days(-4), bid: bid(140, 3), outcome: 'lost', decidedAt: days(-2) }),
  offer(9005, { propertyId: 705, isRead: true, sentAt: days(-6), expiresAt: days(-3) }),
  offer(9006, {
    propertyId: 607,
    isRead: true,
    sentAt: days(-14),
    expiresAt: days(-11),
    bid: bid(85, 13),
    outcome: 'accepted',
    decidedAt: days(-12),
  }),
];

export const offersWorld = () => ({
  /** The marketplace's offers, the newest first. */
  offers: offers(),
});
