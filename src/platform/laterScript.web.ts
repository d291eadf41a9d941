import { OutdatedError } from './outdated';

/** Loads a script on demand, with one retry. Rejects with an `OutdatedError` if the server doesn't have it. */
export async function laterScript<Script>(load: () => Promise<Script>): Promise<Script> {
  try {
    return await load();
  } catch {
    // If this request fails too, the device is offline, and the script may still be on the server.
    await fetch(window.location.origin, { cache: 'no-store' });
    return load().catch((cause) => {
      throw new OutdatedError('The script is gone', { cause });
    });
  }
}
