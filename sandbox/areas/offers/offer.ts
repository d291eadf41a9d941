import type { ChargeType } from '../../../src/services/marketplace';
import { DAY, HOUR, moment } from '../../times';
import { DEMO_CLEANER } from '../accounts';

export type Bid = { price: number; chargeType: ChargeType; message: string; stateTaxFee: number; sentAt: string; isInstant: boolean };

/** A host's search for a cleaner, as it stands for one cleaner who may bid on it. Where and whose it is follows from its property. */
export type Offer = {
  id: number;
  cleanerId: number;
  propertyId: number;
  sentAt: string;
  /** A bid has a time of its own: its host answers within two days. */
  expiresAt: string;
  isRead: boolean;
  /** Sent by the platform's own people: nothing is asked of the cleaner before they bid. */
  isCreatedByAdmin: boolean;
  projectsPerMonth: number;
  notes: string;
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
    isCreatedByAdmin: false,
    projectsPerMonth: 4,
    notes: '',
    rejectedAt: null,
    bid: null,
    outcome: null,
    decidedAt: null,
    plan: { answer: 'accepted', seconds: 20 },
    ...fields,
  };
}
