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

const bearer = (request: FastifyRequest) => request.headers.authorization?.replace(/^Bearer /, '') ?? '';

/** Refuses what asks for somebody's data without a token that the platform has given out. */
export const requireSession = (sandbox: Sandbox) => async (request: FastifyRequest, reply: FastifyReply) => {
  if (!request.url.startsWith('/api/') || request.routeOptions.config?.open) return;
  if (!(bearer(request) in sandbox.world.tokens)) return reply.code(401).send({});
};

/** Whose token the request carries. */
export function accountOf(world: World, request: FastifyRequest) {
  const account = world.accounts.find(({ id }) => id === world.tokens[bearer(request)]);
  if (!account) throw Object.assign(new Error('No such account'), { statusCode: 401 });
  return account;
}

export function giveToken(world: World, accountId: number) {
  const token = randomUUID();
  world.tokens[token] = accountId;
  return token;
}

export function forgetTokens(world: World, accountId: number) {
  for (const [token, owner] of Object.entries(world.tokens)) if (owner === accountId) delete world.tokens[token];
  for (const [device, owner] of Object.entries(world.devices)) if (owner === accountId) delete world.devices[device];
}
