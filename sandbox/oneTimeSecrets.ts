import { randomInt, randomUUID } from 'node:crypto';
import type { World } from './world';

type Purpose = 'sign-in' | 'recovery' | 'e-mail' | 'phone' | 'web site';

/** Code or link token that is valid for one purpose, once, and for a limited time. */
export type OneTimeSecret = { purpose: Purpose; secret: string; accountId: number; to: string; expiresAt: number };

const LIFETIME = 10 * 60 * 1000;

const sixDigits = () => String(randomInt(1_000_000)).padStart(6, '0');

/** Replaces an earlier secret for the same address. */
function give(world: World, secret: Omit<OneTimeSecret, 'expiresAt'>) {
  world.secrets = world.secrets.filter(({ purpose, to }) => purpose !== secret.purpose || to !== secret.to);
  world.secrets.push({ ...secret, expiresAt: Date.now() + LIFETIME });
  return secret.secret;
}

type Asked = Omit<OneTimeSecret, 'expiresAt' | 'secret'>;

export const giveCode = (world: World, asked: Asked) => give(world, { ...asked, secret: sixDigits() });
export const giveLinkToken = (world: World, asked: Asked) => give(world, { ...asked, secret: randomUUID() });

export const findSecret = (world: World, purpose: Purpose, secret: string) =>
  world.secrets.find((one) => one.purpose === purpose && one.secret === secret && one.expiresAt > Date.now());

/** Returns the secret and invalidates it. */
export function useUpSecret(world: World, purpose: Purpose, secret: string) {
  const found = findSecret(world, purpose, secret);
  world.secrets = world.secrets.filter((one) => one !== found);
  return found;
}

/** Counts a message to this address. Returns false once there were too many. */
export function maySendTo(world: World, purpose: Purpose, to: string) {
  const key = `${purpose} ${to}`;
  world.sendings[key] = (world.sendings[key] ?? 0) + 1;
  return world.sendings[key] <= world.maxSendings;
}
