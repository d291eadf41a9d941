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
    /** Another cleaner may be using the phone at the next start. */
    contractorId: z.union([z.number(), z.string()]),
    /** A checklist item, or the photos of an assignment. */
    to: z.union([
      z.object({ projectId: z.number(), item: z.object({ id: z.number(), image_required: z.union([z.literal(0), z.literal(1)]) }) }),
      z.object({ assignmentId: z.number() }),
    ]),
    isVideo: z.boolean(),
    /** When the file was first found here, in milliseconds since 1970. */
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

/** The name stays the same when the file is moved. */
const nameOf = ({ uri }: { uri: string }) => uri.slice(uri.lastIndexOf('/') + 1);

const inTurn = oneAtATime();
const sending = new Set<string>();
/**
 * Files from an earlier session or run. The cleaner has left the job and can't take them again, so they are kept if the server can't be
 * reached.
 */
const leftBehind = new Set<string>();

let session = {};
deviceEvents.on('onLogout', () => {
  session = {};
  if (isBrowser) sending.clear();
});

const read = async () => stored.safeParse(JSON.parse((await storage.getItem(key)) ?? '[]')).data ?? [];

/** Replaces or removes a file's entry. If the storage fails, the upload continues. */
const change = (name: string, ...added: UnsentMedium[]) =>
  inTurn(async () => storage.setItem(key, JSON.stringify([...(await read()).filter(({ file }) => nameOf(file) !== name), ...added]))).catch(
    logError,
  );

/** How long the photos of a cleaner who doesn't log in again are kept: 30 days, in milliseconds. */
const PATIENCE = 30 * 24 * 60 * 60 * 1000;

/** Pending uploads of photos and videos. They are stored, because Android may end the app in the background to free memory. */
export const unsentMedia = {
  /** Moves a new file out of the cache. Returns it with the address to show and send. */
  takeOver<Medium extends { uri: string }>(made: Medium): Medium {
    const medium = { ...made, uri: ownFiles.ofJobs.keep(made.uri) };
    sending.add(nameOf(medium));
    return medium;
  },
  /**
   * Remembers a file during its upload. After a failure, keeps it if the session has expired, or if the server can't be reached and the
   * cleaner can't repeat the upload: after a log-out, or for files in `leftBehind`.
   */
  during<Answer>(transfer: Promise<Answer>, medium: UnsentMedium): Promise<Answer> {
    if (!isBrowser) return remember(transfer, medium);
    return transfer.finally(() => sending.delete(nameOf(medium.file)));
  },
  /** Returns what was still unsent when the app ended or the cleaner logged out. Deletes files that aren't needed any more. */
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
  /** For a deleted account. */
  async forget(contractorId: number | string) {
    sending.clear();
    await inTurn(async () => storage.setItem(key, JSON.stringify((await read()).filter((medium) => medium.contractorId !== contractorId))));
    await unsentMedia.left(contractorId);
  },
  /** In a browser, files are lost when the session ends. */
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
    // The cleaner may already have logged in again.
    ended.then(() => deviceEvents.emit('MediaLeftUnsent'));
    // Never settle: an error would make the cleaner take the photo again, although it will be sent later.
    return new Promise(() => {});
  }
}

const statusOf = (error: unknown) => (error as { status?: number }).status ?? 0;
const isLoggedOut = (error: unknown) => statusOf(error) === 401;

/** Whether a retry may succeed. The server may have the file already, if only its response was lost. */
const isUnreachable = (error: unknown) => isUnanswered(error) || [408, 429, 502, 503, 504].includes(statusOf(error));
