import { isRefusal } from './requestError';
import { takeFailureAway } from './snackbar';

/** What was sent without an answer: the platform may have it already. */
const unanswered = new Set<string>();

/**
 * Sends what must not arrive twice. `findTaken` asks the platform whether it has it already:
 * when no answer comes, and before the next try for the same `what`, which otherwise isn't made.
 *
 *     await sendOnce(`reply ${id}`, () => replyToReview(id, text), () => hasReply(id));
 */
export async function sendOnce<Answer, Taken>(
  what: string,
  send: () => Promise<Answer>,
  findTaken: () => Promise<Taken | false | undefined>,
): Promise<Answer | Taken> {
  const earlier = unanswered.has(what) && (await findTaken());
  const answer = earlier || (await sendOrFind(what, send, findTaken));
  unanswered.delete(what);
  return answer;
}

async function sendOrFind<Answer, Taken>(what: string, send: () => Promise<Answer>, findTaken: () => Promise<Taken | false | undefined>) {
  try {
    return await send();
  } catch (error) {
    if (isRefusal(error)) throw error;
    unanswered.add(what);
    const taken = await findTaken().catch(() => false as const);
    if (!taken) throw error;
    takeFailureAway();
    return taken;
  }
}
