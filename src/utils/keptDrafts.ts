import { z } from 'zod';
import { ownFiles } from '../platform/ownFiles';
import { storage } from '../platform/storage';
import { oneAtATime } from './inTurn';

type CleanerId = number | string;

const keyOf = (id: CleanerId) => `brindlecove_cleaner:drafts_${id}`;
const drafts = z.record(z.string(), z.unknown());
const inTurn = oneAtATime();
let begunFor: CleanerId | undefined;

/** Returns `undefined` after a log-out, which stores `null`. Another browser tab then can't store its forms again. */
const read = async (id: CleanerId) => drafts.safeParse(JSON.parse((await storage.getItem(keyOf(id))) ?? '{}')).data;

/** Drafts of a cleaner's forms on the device, by form name. They survive the end of a session, but not a log-out by the cleaner. */
export const keptDrafts = {
  find: (id: CleanerId, name: string): Promise<unknown> => inTurn(async () => (await read(id))?.[name]),
  /** Without `draft`, deletes the stored one. */
  keep: (id: CleanerId, name: string, draft?: object): Promise<void> =>
    inTurn(async () => {
      const kept = await read(id);
      if (kept) await storage.setItem(keyOf(id), JSON.stringify({ ...kept, [name]: draft }));
    }),
  /** Resolves when all drafts are stored. */
  areWritten: (): Promise<void> => inTurn(async () => {}),
  /**
   * For a log-in. Only the first call after a log-out, maybe in another browser tab, deletes unused files: the home screen may remount while
   * open forms still show theirs.
   */
  begin: (id: CleanerId): Promise<void> =>
    inTurn(async () => {
      const kept = await read(id);
      if (begunFor !== id || !kept) await keepOnly(id, kept ?? {});
      begunFor = id;
    }),
  /** For a log-out. */
  end: (id: CleanerId): Promise<void> =>
    inTurn(() => {
      begunFor = undefined;
      return keepOnly(id, null);
    }),
};

async function keepOnly(id: CleanerId, wanted: object | null) {
  const kept = JSON.stringify(wanted);
  await storage.setItem(keyOf(id), kept);
  ownFiles.ofForms(id).removeAllBut(({ uri }) => kept.includes(uri));
}
