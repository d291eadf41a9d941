import { Platform } from 'react-native';
import { z } from 'zod';
import { isUnanswered } from '../platform/noAnswer';
import { ownFiles } from '../platform/ownFiles';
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
    /** In milliseconds since 1970: when it was first found here. */
    since: z.number().default(Date.now),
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

/** Stays when the file is moved. */
const nameOf = ({ uri }: { uri: string }) => uri.slice(uri.lastIndexOf('/') + 1);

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
const change = (name: string, ...added: UnsentMedium[]) =>
  inTurn(async () => storage.setItem(key, JSON.stringify([...(await read()).filter(({ file }) => nameOf(file) !== name), ...added]))).catch(
    logError,
  );

/** How long the photos of a cleaner wait who has logged out and not come back: 30 days, in milliseconds. */
const PATIENCE = 30 * 24 * 60 * 60 * 1000;

/** The photos and videos on their way: Android ends an app that isn't in front when it wants the memory. */
export const unsentMedia = {
  /** Takes one out of the hands of whoever has made it, and gives it as it is to be shown and sent. */
  takeOver<Medium extends { uri: string }>(made: Medium): Medium {
    const medium = { ...made, uri: ownFiles.ofJobs.keep(made.uri) };
    sending.add(nameOf(medium));
    return medium;
  },
  /** Remembers one until the platform has it or refuses it, or the cleaner hears in time that it has to be taken again. */
  during<Answer>(transfer: Promise<Answer>, medium: UnsentMedium): Promise<Answer> {
    if (!isBrowser) return remember(transfer, medium);
    return transfer.finally(() => sending.delete(nameOf(medium.file)));
  },
  /** What the app was sending for the cleaner when it was ended, or when they logged out. Files that nobody waits for any more go. */
  left: (contractorId: number | string) =>
    inTurn(async () => {
      const isOwn = (medium: UnsentMedium) => medium.contractorId === contractorId;
      const media = (await read()).filter((medium) => isOwn(medium) || medium.since > Date.now() - PATIENCE);
      await storage.setItem(key, JSON.stringify(media));
      const awaited = new Set([...sending, ...media.map(({ file }) => nameOf(file))]);
      ownFiles.ofJobs.removeAllBut((file) => awaited.has(nameOf(file)));

      const unsent = media.filter((medium) => isOwn(medium) && !sending.has(nameOf(medium.file)));
      for (const { file } of unsent) leftBehind.add(nameOf(file));
      return unsent;
    }),
  /** For an account that is gone. */
  async forget(contractorId: number | string) {
    sending.clear();
    await inTurn(async () => storage.setItem(key, JSON.stringify((await read()).filter((medium) => medium.contractorId !== contractorId))));
    await unsentMedia.left(contractorId);
  },
  /** A browser's files end with the session. */
  areLostByLogOut: () => isBrowser && sending.size > 0,
};

async function remember<Answer>(transfer: Promise<Answer>, medium: UnsentMedium): Promise<Answer> {
  const { uri } = medium.file;
  const name = nameOf(medium.file);
  const own = session;
  const end = (...kept: UnsentMedium[]) => change(name, ...kept).then(() => sending.delete(name));
  change(name, medium);
  try {
    const answer = await transfer;
    end().then(() => ownFiles.ofJobs.remove(uri));
    return answer;
  } catch (error) {
    const hasLoggedOut = own !== session;
    const goesOnLater = isLoggedOut(error) || ((hasLoggedOut || leftBehind.has(name)) && isUnreachable(error));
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
