import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../sandbox';
import { accountOf } from '../session';

/** What the home screen tells of by itself: in a fresh world nothing. */
export const createHomeState = () => ({
  /** The customer who waits for a review, with the first job done for them. */
  pendingReview: null as Record<string, unknown> | null,
  recentConnections: [] as { account_id: number; first_name: string }[],
  firstProjectReminders: [] as { customer: Record<string, unknown>; project: Record<string, unknown> }[],
  hasSentWelcomeCallFeedback: true,
});

export function home(platform: FastifyInstance, sandbox: Sandbox) {
  platform.get('/api/3.0/cleaner/get-customer-with-pending-review', (request) => ({
    data: accountOf(sandbox.world, request).pendingReview,
  }));
  platform.get('/api/3.0/contractors/marketplace/recent-connections', (request) => ({
    data: accountOf(sandbox.world, request).recentConnections,
  }));
  platform.get('/api/3.0/contractors/first-marketplace-project-reminders', (request) => ({
    data: { items: accountOf(sandbox.world, request).firstProjectReminders },
  }));
  platform.get('/api/3.0/welcome-call-feedback/check-already-sent', (request) => ({
    data: { status: accountOf(sandbox.world, request).hasSentWelcomeCallFeedback },
  }));
}
