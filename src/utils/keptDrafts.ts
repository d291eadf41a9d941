import { z } from 'zod';
import { ownFiles } from '../platform/ownFiles';
import { storage } from '../platform/storage';
import { oneAtATime } from './inTurn';

const key = 'brindlecove_cleaner:drafts';
const drafts = z.record(z.string(), z.unknown());
const inTurn = oneAtATime();

const read = async () => drafts.safeParse(JSON.parse((await storage.getItem(key)) ?? 'null')).data ?? {};

/** What stood in the forms when the app was last in the background, by their names. It goes with a log-out. */
export const keptDrafts = {
  find: (name: string): Promise<unknown> => inTurn(async () => (await read())[name]),
  /** Without a draft that of before is forgotten. */
  keep: (name: string, draft?: object): Promise<void> =>
    inTurn(async () => storage.setItem(key, JSON.stringify({ ...(await read()), [name]: draft }))),
  /** For the app's start: only the files of these drafts are still wanted then. */
  removeOtherFiles: (): Promise<void> =>
    inTurn(async () => {
      const kept = (await storage.getItem(key)) ?? '';
      ownFiles.ofForms.removeAllBut(({ uri }) => kept.includes(uri));
    }),
  forgetAll: (): Promise<void> => inTurn(() => storage.removeItem(key)),
};
