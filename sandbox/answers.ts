import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply, FastifyRequest } from 'fastify';
import { isServerPath, matches } from './paths';

export type AnswerOptions = {
  /** If left out, the request is handled as usual after the delay. */
  status?: number;
  body?: unknown;
  delayMs?: number;
  /** Whether requests wait until `release` is called. */
  hold?: boolean;
  /** Number of requests that get this response. Unlimited if left out. */
  times?: number;
};

type Prepared = AnswerOptions & { method: string; path: string; id: string; left: number; released: Promise<void>; release: () => void };

/** Responses that tests have prepared. The latest one that matches is used. */
export class PreparedAnswers {
  private prepared: Prepared[] = [];
  private count = 0;

  add(answer: AnswerOptions & { method: string; path: string }) {
    this.count += 1;
    const id = String(this.count);
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    this.prepared.unshift({ ...answer, id, left: answer.times ?? Number.POSITIVE_INFINITY, released, release });
    return id;
  }

  release(id: string) {
    const answer = this.prepared.find((one) => one.id === id);
    answer?.release();
    return answer !== undefined;
  }

  clear() {
    for (const { release } of this.prepared) release();
    this.prepared = [];
  }

  async apply({ method, url }: FastifyRequest, reply: FastifyReply) {
    const [path = ''] = url.split('?');
    if (!isServerPath(path)) return;
    const answer = this.prepared.find((one) => one.method === method && one.left > 0 && matches(one.path, path));
    if (!answer) return;
    answer.left -= 1;
    if (answer.hold) await answer.released;
    if (answer.delayMs) await wait(answer.delayMs);
    if (answer.status === undefined) return;
    return reply.code(answer.status).send(answer.body ?? {});
  }
}
