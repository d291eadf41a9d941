import { deviceEvents } from './deviceEvents';

/**
 * Does what it is given one after another, each once the last has ended, however that went.
 *
 *     const inTurn = oneAtATime();
 *
 *     await inTurn(() => save(change(newestDraft())));
 */
export function oneAtATime() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Promise<Result>): Promise<Result> => {
    const own = last.then(work);
    last = own.catch(() => {});
    return own;
  };
}

/** The same for what a cleaner sends: after a log-out the next one waits for none of it, and what still waited doesn't begin. */
export function oneAtATimeUntilLogOut(): ReturnType<typeof oneAtATime> {
  let inTurn = oneAtATime();
  deviceEvents.on('onLogout', () => {
    inTurn = oneAtATime();
  });
  return async (work) => {
    const own = inTurn;
    return own(async () => {
      if (own !== inTurn) throw new Error('The cleaner has logged out');
      return work();
    });
  };
}
