import { z } from 'zod';
import { storage } from '../platform/storage';

const key = 'brindlecove_cleaner:unfinished_logout';

/** With what the platform would still let the device in without a password. Each start asks for the mark, and needs no schema for that. */
const sessionSchema = () => z.object({ email: z.string().nullable(), deviceId: z.string() });

export type UnfinishedSession = z.infer<ReturnType<typeof sessionSchema>>;

/**
 * A log-out that the platform couldn't be told of. Until it has heard of it the device doesn't log in by itself,
 * or until somebody logs in, or sets a new password.
 */
export const unfinishedLogout = {
  remember: (left: UnfinishedSession): Promise<void> => storage.setItem(key, JSON.stringify(left)),
  exists: async (): Promise<boolean> => (await storage.getItem(key)) !== null,
  /** Nothing for a mark of an older version, which only tells that there is one. */
  async read(): Promise<UnfinishedSession | undefined> {
    return sessionSchema().safeParse(JSON.parse((await storage.getItem(key)) ?? 'null')).data;
  },
  forget: (): Promise<void> => storage.removeItem(key),
};
