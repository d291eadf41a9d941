import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import type { Conversation } from './conversation';
import { serverSide } from './serverSide';
import { service } from './service';

export const chatWorld = () => ({
  conversations: [] as Conversation[],
  /** Additional data by user id. Without `last_active`, a person has never been online. `name: null` removes the name. */
  chatPeople: {
    2301: { last_active: new Date(Date.now() - 11 * 60_000).toISOString(), has_payment_method: true },
    2302: { last_active: new Date(Date.now() - 26 * 3_600_000).toISOString(), has_payment_method: true },
    2303: { online: true, has_payment_method: true },
    2308: { last_active: new Date(Date.now() - 24 * 60_000).toISOString(), has_payment_method: true },
  } as Record<number, { name?: string | null; online?: boolean; last_active?: string; has_payment_method?: boolean }>,
  /** API keys that the chat service accepts. */
  chatKeys: ['sandbox-chat', 'sandbox-chat-new'],
  /** Chat tokens issued before this time in ms have expired. */
  chatTokensSince: 0,
  /** Whether messages wait for a moderator, until "post parked message" happens. */
  parksMessages: false,
});

export function chat(fastify: FastifyInstance, sandbox: Sandbox) {
  serverSide(fastify, sandbox);
  service(fastify, sandbox);
}
