import { randomId } from './random';
import { storage } from './storage';

const idKey = 'deviceId';

async function storedId() {
  const stored = await storage.getItem(idKey);
  if (stored) return stored;
  const id = randomId() + randomId();
  await storage.setItem(idKey, id);
  return id;
}

let id: Promise<string> | undefined;

/** A browser tells none of these, so they are fixed; its id is one that nobody can guess, since it opens the session again. */
export const device = {
  modelName: 'Browser',
  name: 'Browser',
  osVersion: '0',
  versionCode: 229,
  id: (): Promise<string> => {
    id ??= storedId();
    return id;
  },
};
