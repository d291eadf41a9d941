import { Platform } from 'react-native';
import { z } from 'zod';
import { storage } from '../platform/storage';
import { oneAtATime } from './inTurn';
import { logError } from './logError';

const key = 'brindlecove_cleaner:unsent_media';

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

const read = async () => stored.safeParse(JSON.parse((await storage.getItem(key)) ?? '[]')).data ?? [];

/** A phone that can't remember sends all the same. */
const change = (uri: string, ...added: UnsentMedium[]) =>
  inTurn(async () => storage.setItem(key, JSON.stringify([...(await read()).filter(({ file }) => file.uri !== uri), ...added]))).catch(
    logError,
  );

/** The photos and videos on their way: Android ends an app that isn't in front when it wants the memory. */
export const unsentMedia = {
  /** Remembers one until its sending has ended, however that goes. A browser's files end with the page. */
  during<Answer>(transfer: Promise<Answer>, medium: UnsentMedium): Promise<Answer> {
    if (Platform.OS === 'web') return transfer;
    const { uri } = medium.file;
    const forget = () => {
      sending.delete(uri);
      change(uri);
    };
    sending.add(uri);
    change(uri, medium);
    transfer.then(forget, forget);
    return transfer;
  },
  /** What the app was sending for the cleaner when it was ended. */
  left: async (contractorId: number | string) =>
    (await read()).filter((medium) => medium.contractorId === contractorId && !sending.has(medium.file.uri)),
};
