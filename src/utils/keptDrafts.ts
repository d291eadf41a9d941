import { z } from 'zod';
import { ownFiles } from '../platform/ownFiles';
import { storage } from '../platform/storage';
import { oneAtATime } from './inTurn';

type CleanerId = number | string;

const keyOf = (id: CleanerId) => `brindlecove_cleaner:drafts_${id}`;
const drafts = z.record(z.string(), z.unknown());
const inTurn = oneAtATime();

const read = async (id: CleanerId) => drafts.safeParse(JSON.parse((await storage.getItem(keyOf(id))) ?? 'null')).data ?? {};

/** What stood in a cleaner's forms when the app was last in the background, by their names. It goes when they log out by themselves. */
export const keptDrafts = {
  find: (id: CleanerId, name: string): Promise<unknown> => inTurn(async () => (await read(id))[name]),
  /** Without a draft that of before is forgotten. */
  keep: (id: CleanerId, name: string, draft?: object): Promise<void> =>
    inTurn(async () => storage.setItem(keyOf(id), JSON.stringify({ ...(await read(id)), [name]: draft }))),
  /** Fulfils once all that was to be kept is on the device. */
  areWritten: (): Promise<void> => inTurn(async () => {}),
  /** For the app's start: only the files of these drafts are still wanted then. */
  removeOtherFiles: (id: CleanerId): Promise<void> =>
    inTurn(async () => {
      const kept = (await storage.getItem(keyOf(id))) ?? '';
      ownFiles.ofForms(id).removeAllBut(({ uri }) => kept.includes(uri));
    }),
  forgetAll: (id: CleanerId): Promise<void> => inTurn(() => storage.removeItem(keyOf(id))),
};
