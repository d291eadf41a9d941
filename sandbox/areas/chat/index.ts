import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../../sandbox';
import { conversations } from './conversations';
import { platformSide } from './platform';
import { service } from './service';

export const chatWorld = () => ({
  conversations: conversations(),
  /** What the chat knows of people besides who they are, by user id. Who has no `last_active` was never there; `name: null` takes theirs away. */
  chatPeople: {
    2301: { last_active: new Date(Date.now() - 11 * 60_000).toISOString(), has_payment_method: true },
    2302: { last_active: new Date(Date.now() - 26 * 3_600_000).toISOString(), has_payment_method: true },
    2303: { online: true, has_payment_method: true },
  } as Record<number, { name?: string | null; online?: boolean; last_active?: string; has_payment_method?: boolean }>,
  /** The keys that the chat service takes. */
  chatKeys: ['sandbox-chat', 'sandbox-chat-new'],
  /** Tokens for the chat service that were given out before this moment have expired. */
  chatTokensSince: 0,
  /** Messages wait for a moderator until "post parked message" happens. */
  parksMessages: false,
});

export function chat(platform: FastifyInstance, sandbox: Sandbox) {
  platformSide(platform, sandbox);
  service(platform, sandbox);
}
