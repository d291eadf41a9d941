import type { ChargeType } from '../../../src/services/marketplace';
import { DAY, HOUR, utcText } from '../../times';
import { DEMO_CLEANER } from '../accounts';

export type Bid = { price: number; chargeType: ChargeType; message: string; stateTaxFee: number; sentAt: string; isInstant: boolean };

/** A host's search for a cleaner, as sent to one cleaner. The property determines the address and the host. */
export type Offer = {
  id: number;
  cleanerId: number;
  propertyId: number;
  sentAt: string;
  /** A bid changes this time, because the host has two days to answer it. */
  expiresAt: string;
  isRead: boolean;
  /** Whether Zelmo's staff sent the offer. Then the cleaner can bid without meeting any requirements. */
  isCreatedByAdmin: boolean;
  projectsPerMonth: number;
  notes: string;
  rejectedAt: string | null;
  bid: Bid | null;
  /** The host's answer to the bid. */
  outcome: 'accepted' | 'lost' | null;
  decidedAt: string | null;
  /** How the host will answer a bid, and after how many seconds. */
  plan: { answer: 'accepted' | 'lost' | null; seconds: number };
};

export function offer(id: number, fields: Partial<Offer> & Pick<Offer, 'propertyId'>): Offer {
  return {
    id,
    cleanerId: DEMO_CLEANER,
    sentAt: utcText(Date.now() - HOUR),
    expiresAt: utcText(Date.now() + 3 * DAY),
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
