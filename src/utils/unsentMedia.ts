import { Platform } from 'react-native';
import { z } from 'zod';
import { isUnanswered } from '../platform/noAnswer';
import { storage } from '../platform/storage';
import { deviceEvents } from './deviceEvents';
import { oneAtATime } from './inTurn';
import { logError } from './logError';

const key = 'brindlecove_cleaner:unsent_media';
const isBrowser = Platform.OS === 'web';

const stored = z.array(
  z.object({
    /** Whose it is: the phone may have another cleaner by the next start. */
    contractorId: z.union([z.number(), z.string()]),
    /** An item of a project's checklist, or the photos of an assignment. */
    to: z.union([
      z.object({ projectId: z.number(), item: z.object({ id: z.number(), image_required: z.union([z.literal(0), z.literal(1)]) }) }),
      z.object({ assignmentId: z.number() }),
    ]),
    isVideo: z.boolean(),
    file: z.object({
      uri: z.string(),
      width: z.number().default(0),
      height: z.number().default(0),
      date: z.string().nullable().default(null),
      isFromCamera: z.boolean().optional(),
    }),
  }),
);

type UnsentMedium = z.input<typeof stored>[number];

const inTurn = oneAtATime();
const sending = new Set<string>();
/** Taken before the app's last start: who hears of a failure now is no longer at the job to take them again. */
const leftBehind = new Set<string>();

let session = {};
deviceEvents.on('onLogout', () => {
  session = {};
});

const read = async () => stored.safeParse(JSON.parse((await storage.getItem(key)) ?? '[]')).data ?? [];

/** A phone that can't remember sends all the same. */
const change = (uri: string, ...added: UnsentMedium[]) =>
  inTurn(async () => storage.setItem(key, JSON.stringify([...(await read()).filter(({ file }) => file.uri !== uri), ...added]))).catch(
    logError,
  );

/** The photos and videos on their way: Android ends an app that isn't in front when it wants the memory. */
export const unsentMedia = {
  /** Remembers one until the platform has it or refuses it, or the cleaner hears in time that it has to be taken again. */
  during<Answer>(transfer: Promise<Answer>, medium: UnsentMedium): Promise<Answer> {
    const { uri } = medium.file;
    sending.add(uri);
    if (!isBrowser) return remember(transfer, medium);
    return transfer.finally(() => sending.delete(uri));
  },
  /** What the app was sending for the cleaner when it was ended, or when they logged out. */
  async left(contractorId: number | string) {
    const media = (await read()).filter((medium) => medium.contractorId === contractorId && !sending.has(medium.file.uri));
    for (const { file } of media) leftBehind.add(file.uri);
    return media;
  },
  /** A browser's files end with the session. */
  areLostByLogOut: () => isBrowser && sending.size > 0,
};

async function remember<Answer>(transfer: Promise<Answer>, medium: UnsentMedium): Promise<Answer> {
  const { file } = medium;
  const own = session;
  const end = (...kept: UnsentMedium[]) => change(file.uri, ...kept).then(() => sending.delete(file.uri));
  change(file.uri, medium);
  try {
    const answer = await transfer;
    end();
    return answer;
  } catch (error) {
    const hasLoggedOut = own !== session;
    const goesOnLater = isLoggedOut(error) || ((hasLoggedOut || leftBehind.has(file.uri)) && isUnreachable(error));
    const ended = end(...(goesOnLater ? [medium] : []));
    if (!goesOnLater || !hasLoggedOut) throw error;
    // The cleaner may be back by now.
    ended.then(() => deviceEvents.emit('MediaLeftUnsent'));
    // Nobody waits for it any more, and who heard of a failure would take it again.
    return new Promise(() => {});
  }
}

const statusOf = (error: unknown) => (error as { status?: number }).status ?? 0;
const isLoggedOut = (error: unknown) => statusOf(error) === 401;

/** The platform hasn't looked at it. What it has refused, it would refuse again. */
const isUnreachable = (error: unknown) => isUnanswered(error) || [408, 429, 502, 503, 504].includes(statusOf(error));
