import { z } from 'zod';
import { pageStorage } from '../platform/pageStorage';
import { deviceEvents } from './deviceEvents';
import { logError } from './logError';
import { isRefusal } from './requestError';
import { takeFailureAway } from './snackbar';

const key = 'brindlecove_cleaner:unanswered';

/** Hashed names of requests that got no response, even if the app was closed since. The server may have processed them. */
const unanswered = new Set<string>();

const isRestored = pageStorage
  .getItem(key)
  .then((left) => z.array(z.string()).parse(JSON.parse(left ?? '[]')))
  .then((left) => {
    for (const what of left) unanswered.add(isHash(what) ? what : hashOf(what));
    // Older versions of the app stored the names unhashed.
    if (!left.every(isHash)) remember();
  })
  .catch(logError);

const remember = () => pageStorage.setItem(key, JSON.stringify([...unanswered, ...underWay.keys()])).catch(logError);

type UnderWay = { content: string; answer: Promise<unknown>; session: object };

/** The latest request in flight for each hashed name. */
const underWay = new Map<string, UnderWay>();

/** Changes with each log-out, because a request that is still waiting would be sent in the next cleaner's name. */
let session = {};
deviceEvents.on('onLogout', () => {
  session = {};
});

/**
 * Sends a request that must not be processed twice. `findTaken` asks the server whether an earlier attempt with the same `name` arrived:
 * after a lost response, and before a retry. If that check fails, there is no retry. While a request is in flight, a call with the same
 * `content` shares its result; one with different `content` is sent afterwards.
 *
 *     await sendOnce(`reply ${id}`, () => replyToReview(id, text), () => hasReply(id), text);
 */
export function sendOnce<Answer, Taken>(
  name: string,
  send: () => Promise<Answer>,
  findTaken: () => Promise<Taken | false | undefined>,
  content?: unknown,
): Promise<Answer | Taken> {
  const what = hashOf(name);
  const own = session;
  const text = JSON.stringify(content) ?? '';
  const newest = underWay.get(what);
  const last = newest?.session === own ? newest : undefined;
  if (last?.content === text) return last.answer as Promise<Answer | Taken>;

  const sendInTurn = async () => {
    await isRestored;
    remember();
    await last?.answer.catch(() => {});
    const earlier = own === session && unanswered.has(what) && (await findTaken());
    if (own !== session) throw new Error('The cleaner has logged out');
    const answer = earlier || (await sendOrFind());
    unanswered.delete(what);
    return answer;
  };
  const sendOrFind = async () => {
    try {
      return await send();
    } catch (error) {
      if (isRefusal(error)) throw error;
      unanswered.add(what);
      const taken = own === session && (await findTaken().catch(() => false as const));
      if (!taken) throw error;
      takeFailureAway();
      return taken;
    }
  };
  const entry = { content: text, answer: sendInTurn(), session: own };
  underWay.set(what, entry);
  const end = () => {
    if (underWay.get(what) === entry) underWay.delete(what);
    remember();
  };
  entry.answer.then(end, end);
  return entry.answer;
}

const isHash = (what: string) => what.startsWith('#');

/** Names are stored as 64-bit hashes (FNV-1a), because they may contain personal data such as a date of birth. */
function hashOf(name: string): string {
  let hash = 0xcbf29ce484222325n;
  for (let i = 0; i < name.length; i += 1) hash = BigInt.asUintN(64, (hash ^ BigInt(name.charCodeAt(i))) * 0x100000001b3n);
  return `#${hash.toString(36)}`;
}
