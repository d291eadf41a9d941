import { z } from 'zod';
import { ownFiles } from '../platform/ownFiles';
import { storage } from '../platform/storage';
import { oneAtATime } from './inTurn';

type CleanerId = number | string;

const keyOf = (id: CleanerId) => `brindlecove_cleaner:drafts_${id}`;
const drafts = z.record(z.string(), z.unknown());
const inTurn = oneAtATime();
let begunFor: CleanerId | undefined;

/** Undefined from a log-out to the next log-in: another tab of the browser would write back what stands in its forms. */
const read = async (id: CleanerId) => drafts.safeParse(JSON.parse((await storage.getItem(keyOf(id))) ?? '{}')).data;

/** What stood in a cleaner's forms when the app was last in the background, by their names. It goes when they log out by themselves. */
export const keptDrafts = {
  find: (id: CleanerId, name: string): Promise<unknown> => inTurn(async () => (await read(id))?.[name]),
  /** Without a draft that of before is forgotten. */
  keep: (id: CleanerId, name: string, draft?: object): Promise<void> =>
    inTurn(async () => {
      const kept = await read(id);
      if (kept) await storage.setItem(keyOf(id), JSON.stringify({ ...kept, [name]: draft }));
    }),
  /** Fulfils once all that was to be kept is on the device. */
  areWritten: (): Promise<void> => inTurn(async () => {}),
  /** For a log-in. Home may begin again while open forms still show their files. */
  begin: (id: CleanerId): Promise<void> =>
    inTurn(async () => {
      if (begunFor !== id) await keepOnly(id, (await read(id)) ?? {});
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
