import { randomUUID } from 'node:crypto';
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Sandbox } from './sandbox';
import type { World } from './world';

declare module 'fastify' {
  interface FastifyContextConfig {
    /** Whether the route works without a log-in. */
    open?: boolean;
  }
}

/** Account and device of an access token. The device is missing until the app sends it. */
export type Session = { accountId: number; device?: string };

const bearer = (request: FastifyRequest) => request.headers.authorization?.replace(/^Bearer /, '') ?? '';

/** Rejects API requests without a valid access token, unless the route is open. */
export const requireSession = (sandbox: Sandbox) => async (request: FastifyRequest, reply: FastifyReply) => {
  if (!request.url.startsWith('/api/') || request.is404 || request.routeOptions.config?.open) return;
  if (!(bearer(request) in sandbox.world.tokens)) return reply.code(401).send({});
};

/** Returns the account that a request's access token belongs to, if there is one. */
export const senderOf = (world: World, request: FastifyRequest) =>
  world.accounts.find(({ id }) => id === world.tokens[bearer(request)]?.accountId);

export function accountOf(world: World, request: FastifyRequest) {
  const account = senderOf(world, request);
  if (!account) throw Object.assign(new Error('No such account'), { statusCode: 401 });
  return account;
}

export function giveToken(world: World, accountId: number, device?: string) {
  const token = randomUUID();
  world.tokens[token] = { accountId, ...(device && { device }) };
  return token;
}

/** Allows the device to log in without a password from now on. */
export function rememberDevice(world: World, request: FastifyRequest, device: string) {
  const { id } = accountOf(world, request);
  world.tokens[bearer(request)] = { accountId: id, device };
  world.devices[device] = id;
}

/** Ends the session of the device that sent the request. The cleaner's other devices stay logged in. */
export function forgetDevice(world: World, request: FastifyRequest) {
  const { device } = world.tokens[bearer(request)] ?? {};
  delete world.tokens[bearer(request)];
  if (!device) return;
  delete world.devices[device];
  for (const [token, session] of Object.entries(world.tokens)) if (session.device === device) delete world.tokens[token];
}
