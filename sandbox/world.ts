import { ardenicWorld } from './areas/ardenic';
import { authWorld } from './areas/auth';
import { chatWorld } from './areas/chat';
import { pastConversations } from './areas/chat/conversations';
import { customersWorld } from './areas/customers';
import { invitesWorld } from './areas/home';
import { integrationsWorld } from './areas/integrations';
import { enterPastEarnings, ledgerWorld } from './areas/ledger';
import { addPastNotifications, notificationsWorld } from './areas/notifications';
import { nextSearch, offersWorld } from './areas/offers';
import { invitesToPayWorld } from './areas/payments/invitesToPay';
import { reviewsWorld } from './areas/profile/reviews';
import { projectsWorld } from './areas/projects';
import { signUpWorld } from './areas/signUp';
import type { Upcoming } from './happenings';

/** All data of the sandbox. Tests change it before they open the app. It is plain JSON, so that it can be read and changed over HTTP. */
const records = () => ({
  ...authWorld(),
  ...signUpWorld(),
  ...customersWorld(),
  ...chatWorld(),
  ...offersWorld(),
  ...ardenicWorld(),
  ...invitesWorld(),
  ...notificationsWorld(),
  ...ledgerWorld(),
  ...integrationsWorld(),
  ...invitesToPayWorld(),
  ...projectsWorld(),
  ...reviewsWorld(),
  upcoming: [nextSearch()] as Upcoming[],
});

export function createWorld(): World {
  const world = records();
  enterPastEarnings(world);
  world.conversations = pastConversations(world);
  addPastNotifications(world);
  return world;
}

export type World = ReturnType<typeof records>;

/** Merges a JSON document into a record. Objects are merged; lists and plain values are replaced. */
export function merge(target: Record<string, unknown>, changes: Record<string, unknown>) {
  for (const [key, value] of Object.entries(changes)) {
    if (key === '__proto__') continue;
    const current = target[key];
    if (isRecord(current) && isRecord(value)) merge(current, value);
    else target[key] = value;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);
