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

/** A browser tells none of these, so they are fixed; its id is one that nobody can guess, since it opens the session again. */
export const device = {
  modelName: 'Browser',
  name: 'Browser',
  osVersion: '0',
  /** The number that `app.config.js` gives the phone's build. */
  versionCode: buildVersion.split('.').reduce((code, part) => code * 100 + Number(part), 0),
  id: (): Promise<string> => {
    id ??= storedId();
    return id;
  },
  /** For a log-out: with the old one somebody could still open the session again. */
  async renewId(): Promise<void> {
    id = createId();
    await id;
  },
};
