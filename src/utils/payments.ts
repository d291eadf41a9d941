/*
 * Holds the fixed values that payment code compares against: log types with their ids, the tab
 * indexes and the reimbursement statuses.
 */
import type { PaymentRequestStatus } from '../services/projects';

export const PaymentLogTypeConstants = {
  PROJECT: { id: 1, name: 'project' },
  TIP: { id: 2, name: 'tip' },
  BONUS: { id: 3, name: 'bonus' },
  REIMBURSEMENT: { id: 4, name: 'reimbursement' },
} as const;

export const PaymentLogTypes = { project: 'project', tip: 'tip', bonus: 'bonus', reimbursement: 'reimbursement' } as const;

/** Tabs of the payments screen. */
export const SCHEDULE_SCREEN = 0;
export const HISTORY_SCREEN = 1;

/**
 * The `satisfies` clause makes compilation fail if a value isn't a status label of a payment
 * request.
 */
export const REIMBURSEMENT_STATUS = {
  DRAFT: 'draft',
  PENDING: 'pending',
  ACCEPTED: 'accepted',
  REJECTED: 'rejected',
  CANCELED: 'canceled',
} as const satisfies Record<string, PaymentRequestStatus['label']>;
