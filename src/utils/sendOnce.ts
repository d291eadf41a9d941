import { z } from 'zod';
import { pageStorage } from '../platform/pageStorage';
import { deviceEvents } from './deviceEvents';
import { logError } from './logError';
import { isRefusal } from './requestError';
import { takeFailureAway } from './snackbar';

const key = 'brindlecove_cleaner:unanswered';

/** What was sent without an answer, also because the app has ended meanwhile, by the hashes of its names: the platform may have it already. */
const unanswered = new Set<string>();

const isRestored = pageStorage
  .getItem(key)
  .then((left) => z.array(z.string()).parse(JSON.parse(left ?? '[]')))
  .then((left) => {
    for (const what of left) unanswered.add(isHash(what) ? what : hashOf(what));
    // Earlier versions have left the names themselves.
    if (!left.every(isHash)) remember();
  })
  .catch(logError);

const remember = () => pageStorage.setItem(key, JSON.stringify([...unanswered, ...underWay.keys()])).catch(logError);

type UnderWay = { content: string; answer: Promise<unknown>; session: object };

/** What is being sent, the newest of each name, by its hash. */
const underWay = new Map<string, UnderWay>();

/** Ends with a log-out: what was sent before it answers nobody after it, and what still waits would go out in the next cleaner's name. */
let session = {};
deviceEvents.on('onLogout', () => {
  session = {};
});

/**
 * Sends what must not arrive twice. `findTaken` asks the platform whether it has it already:
 * when no answer comes, and before the next try under the same name, which otherwise isn't made.
 * Asked again while it is on its way, it gives the answer to come; with another `content` it goes out after that.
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

/** What the device keeps of a name, in which a date of birth may stand: 64 bits (FNV-1a), so that no two requests count as one. */
function hashOf(name: string): string {
  let hash = 0xcbf29ce484222325n;
  for (let i = 0; i < name.length; i += 1) hash = BigInt.asUintN(64, (hash ^ BigInt(name.charCodeAt(i))) * 0x100000001b3n);
  return `#${hash.toString(36)}`;
}
