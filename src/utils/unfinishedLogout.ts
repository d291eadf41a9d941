import { z } from 'zod';
import { storage } from '../platform/storage';

const key = 'brindlecove_cleaner:unfinished_logout';

/**
 * Data for one more log-in without a password, which is needed to end the session on the server. The schema is created on demand, because
 * most starts only check whether there is an unfinished log-out.
 */
const sessionSchema = () => z.object({ email: z.string().nullable(), deviceId: z.string() });

export type UnfinishedSession = z.infer<ReturnType<typeof sessionSchema>>;

/**
 * A log-out that didn't reach the server. The device doesn't log in automatically until the server knows of it, or until a cleaner logs in
 * or sets a new password.
 */
export const unfinishedLogout = {
  remember: (left: UnfinishedSession): Promise<void> => storage.setItem(key, JSON.stringify(left)),
  exists: async (): Promise<boolean> => (await storage.getItem(key)) !== null,
  /** Returns `undefined` for a log-out stored by an older version, which contains no data. */
  async read(): Promise<UnfinishedSession | undefined> {
    return sessionSchema().safeParse(JSON.parse((await storage.getItem(key)) ?? 'null')).data;
  },
  forget: (): Promise<void> => storage.removeItem(key),
};
