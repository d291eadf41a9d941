import { buildVersion } from './buildValues';
import { randomId } from './random';
import { storage } from './storage';

const idKey = 'deviceId';

async function createId() {
  const created = randomId() + randomId();
  await storage.setItem(idKey, created);
  return created;
}

const storedId = async () => (await storage.getItem(idKey)) || createId();

let id: Promise<string> | undefined;

/** Browsers reveal none of these values, so they are fixed. The id must be hard to guess, because it can restore the session. */
export const device = {
  modelName: 'Browser',
  name: 'Browser',
  osVersion: '0',
  /** Same number as in the Android build, see `app.config.js`. */
  versionCode: buildVersion.split('.').reduce((code, part) => code * 100 + Number(part), 0),
  id: (): Promise<string> => {
    id ??= storedId();
    return id;
  },
  /** Call this at a log-out. The old id could still restore the session. */
  async renewId(): Promise<void> {
    id = createId();
    await id;
  },
};
