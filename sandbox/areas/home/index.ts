/*
 * Serves the data behind the home screen's dialogs and banners, then hands the same server and
 * sandbox to the parts for calls, onboarding and invitations. The state lives in the account: a
 * route first finds the account of the request, then reads or replaces one of its fields.
 */
import type { FastifyInstance } from 'fastify';
import type { FirstProjectReminder, MarketplaceConnection } from '../../../src/services/reminders';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { calls } from './calls';
import { homeInfoOf } from './homeInfo';
import { invites } from './invites';
import { onboarding } from './onboarding';

export { invitesWorld } from './invites';

/** Data of the home screen's dialogs and banners. By default there are none. */
export const createHomeState = () => ({
  /** New customers from the marketplace, until the cleaner has agreed to the rules. */
  recentConnections: [] as MarketplaceConnection[],
  firstProjectReminders: [] as FirstProjectReminder[],
  hasSentWelcomeCallFeedback: true,
  /** Time of the call that lifts a suspension. */
  suspensionCall: null as { scheduled_date: string; scheduled_time: string; phone_number: string } | null,
});

export function home(fastify: FastifyInstance, sandbox: Sandbox) {
  const contractors = '/api/3.0/contractors';
  // The client gets this object as it is, without the `data` wrapper of the GET routes below.
  fastify.get(`${contractors}/home-info`, (request) => homeInfoOf(sandbox.world, accountOf(sandbox.world, request)));

  fastify.get(`${contractors}/marketplace/recent-connections`, (request) => ({
    data: accountOf(sandbox.world, request).recentConnections,
  }));
  fastify.post<{ Params: { id: string } }>(`${contractors}/marketplace/recent-connections/:id`, (request) => {
    const account = accountOf(sandbox.world, request);
    // Path parameters are text, so the strict comparison needs the conversion to a number. An id
    // that isn't in the list removes nothing.
    account.recentConnections = account.recentConnections.filter(({ account_id }) => account_id !== Number(request.params.id));
    return account.recentConnections;
  });
  fastify.get(`${contractors}/first-marketplace-project-reminders`, (request) => ({
    data: { items: accountOf(sandbox.world, request).firstProjectReminders },
  }));

  // Fastify refuses a second route with the same method and path, so the parts mustn't repeat a
  // route from above.
  for (const part of [calls, onboarding, invites]) part(fastify, sandbox);
}
