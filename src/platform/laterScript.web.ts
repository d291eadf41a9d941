import { OutdatedError } from './outdated';

/** A script that the page fetches only when it is needed; once more when it got lost on the way. */
export async function laterScript<Script>(load: () => Promise<Script>): Promise<Script> {
  try {
    return await load();
  } catch {
    // Without a connection this fails too, and the script may still be there.
    await fetch(window.location.origin, { cache: 'no-store' });
    return load().catch((cause) => {
      throw new OutdatedError('The script is gone', { cause });
    });
  }
}
