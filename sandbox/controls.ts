/*
 * Exposes the sandbox's methods and data over HTTP below `/__sandbox`, so that a test can change
 * the world, trigger events, prepare responses and read what was requested or sent. The handlers
 * keep no state and read `sandbox.world` on each call, because a reset replaces that object.
 */
import type { FastifyInstance } from 'fastify';
import type { AnswerOptions } from './answers';
import type { ChatDoing } from './areas/chat/chat';
import type { Sandbox } from './sandbox';
import { merge } from './world';

/** HTTP API that controls the sandbox, for people and for tests in any language. */
export function controls(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.post('/__sandbox/reset', () => {
    sandbox.reset();
    return {};
  });

  fastify.get('/__sandbox/world', () => sandbox.world);
  fastify.patch<{ Body: Record<string, unknown> }>('/__sandbox/world', ({ body }) => {
    merge(sandbox.world, body);
    return sandbox.world;
  });

  fastify.patch<{ Params: { email: string }; Body: Record<string, unknown> }>('/__sandbox/accounts/:email', ({ params, body }, reply) => {
    // The address must match exactly, including upper and lower case, unlike at sign-up.
    const account = sandbox.world.accounts.find(({ email }) => email === params.email);
    if (!account) return reply.code(404).send({});
    merge(account, body);
    return account;
  });
  // Without `what`, this runs all planned actions, even those that aren't due yet.
  fastify.post<{ Body?: { what?: string } }>('/__sandbox/happen', ({ body }) => ({ happened: sandbox.letHappen(body?.what) }));

  fastify.post<{ Body: ChatDoing }>('/__sandbox/chat', ({ body }) => {
    sandbox.chat(body);
    return {};
  });

  fastify.get('/__sandbox/requests', () => sandbox.requests());
  fastify.delete('/__sandbox/requests', () => {
    sandbox.clearRequests();
    return {};
  });

  fastify.post<{ Body: AnswerOptions & { method: string; path: string } }>('/__sandbox/answers', ({ body }) => {
    const { method, path, ...options } = body;
    // Returns only the id, because the `release` function beside it can't be sent as JSON. The
    // route below takes this id instead.
    return { id: sandbox.answer(method, path, options).id };
  });
  fastify.post<{ Params: { id: string } }>('/__sandbox/answers/:id/release', ({ params }, reply) =>
    sandbox.release(params.id) ? {} : reply.code(404).send({}),
  );
  fastify.delete('/__sandbox/answers', () => {
    sandbox.clearAnswers();
    return {};
  });

  fastify.post<{ Body: { event: string; payload: unknown } }>('/__sandbox/socket', ({ body }) => {
    sandbox.emit(body.event, body.payload);
    return {};
  });

  fastify.get('/__sandbox/outbox', () => sandbox.outbox);
}
