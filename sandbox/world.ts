import { accountWorld } from './areas/account';
import { applicationWorld } from './areas/application';
import { authWorld } from './areas/auth';
import { customersWorld } from './areas/customers';
import { homeWorld } from './areas/home';
import { notificationsWorld } from './areas/notifications';
import { projectsWorld } from './areas/projects';
import { signUpWorld } from './areas/signUp';

/** All that the platform knows. A test changes it before it opens the app. Plain JSON, so that it can be read and patched by HTTP. */
export const createWorld = () => ({
  ...authWorld(),
  ...signUpWorld(),
  ...accountWorld(),
  ...applicationWorld(),
  ...customersWorld(),
  ...homeWorld(),
  ...notificationsWorld(),
  ...projectsWorld(),
});

export type World = ReturnType<typeof createWorld>;

/** Merges a JSON document into a record: records merge, lists and plain values replace. */
export function merge(target: Record<string, unknown>, changes: Record<string, unknown>) {
  for (const [key, value] of Object.entries(changes)) {
    if (key === '__proto__') continue;
    const current = target[key];
    if (isRecord(current) && isRecord(value)) merge(current, value);
    else target[key] = value;
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null && !Array.isArray(value);
