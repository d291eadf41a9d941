import { randomUUID } from 'node:crypto';
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Sandbox } from './sandbox';
import type { World } from './world';

declare module 'fastify' {
  interface FastifyContextConfig {
    /** Answered without a log-in. */
    open?: boolean;
  }
}

/** One access token that was given out: whose it is, and on which device it is used, once the platform knows. */
export type Session = { accountId: number; device?: string };

const bearer = (request: FastifyRequest) => request.headers.authorization?.replace(/^Bearer /, '') ?? '';

/** Refuses what asks for somebody's data without a token that the platform has given out. */
export const requireSession = (sandbox: Sandbox) => async (request: FastifyRequest, reply: FastifyReply) => {
  if (!request.url.startsWith('/api/') || request.is404 || request.routeOptions.config?.open) return;
  if (!(bearer(request) in sandbox.world.tokens)) return reply.code(401).send({});
};

/** Whose token the request carries. */
export function accountOf(world: World, request: FastifyRequest) {
  const account = world.accounts.find(({ id }) => id === world.tokens[bearer(request)]?.accountId);
  if (!account) throw Object.assign(new Error('No such account'), { statusCode: 401 });
  return account;
}

export function giveToken(world: World, accountId: number, device?: string) {
  const token = randomUUID();
  world.tokens[token] = { accountId, ...(device && { device }) };
  return token;
}

/** The device may come back without a password from now on. */
export function rememberDevice(world: World, request: FastifyRequest, device: string) {
  const { id } = accountOf(world, request);
  world.tokens[bearer(request)] = { accountId: id, device };
  world.devices[device] = id;
}

/** Ends the session of the device that asks; the cleaner's other devices stay logged in. */
export function forgetDevice(world: World, request: FastifyRequest) {
  const { device } = world.tokens[bearer(request)] ?? {};
  delete world.tokens[bearer(request)];
  if (!device) return;
  delete world.devices[device];
  for (const [token, session] of Object.entries(world.tokens)) if (session.device === device) delete world.tokens[token];
}
