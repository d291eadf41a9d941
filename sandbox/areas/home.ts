import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';

/** What the home screen tells of by itself: in a fresh world nothing. */
export const homeWorld = () => ({
  /** The customer who waits for a review, with the first job done for them. */
  pendingReview: null as Record<string, unknown> | null,
  recentConnections: [] as { account_id: number; first_name: string }[],
  firstProjectReminders: [] as { customer: Record<string, unknown>; project: Record<string, unknown> }[],
  hasSentWelcomeCallFeedback: true,
  instantPayouts: {
    hasInstantPayoutsEnabled: false,
    isEligibleForInstantPayouts: false,
    defaultPayoutAccountInstantEligible: true,
    openInstantPayoutEnabledDialog: false,
  },
});

export function home(platform: FastifyInstance, sandbox: Sandbox) {
  platform.get('/api/3.0/cleaner/get-customer-with-pending-review', () => ({ data: sandbox.world.pendingReview }));
  platform.get('/api/3.0/contractors/marketplace/recent-connections', () => ({ data: sandbox.world.recentConnections }));
  platform.get('/api/3.0/contractors/first-marketplace-project-reminders', () => ({
    data: { items: sandbox.world.firstProjectReminders },
  }));
  platform.get('/api/3.0/welcome-call-feedback/check-already-sent', () => ({ data: { status: sandbox.world.hasSentWelcomeCallFeedback } }));
  platform.get('/api/3.0/contractor/instant-payouts/contractor-data', () => ({ data: sandbox.world.instantPayouts }));
}
