import { deviceEvents } from './deviceEvents';

/**
 * Returns a function that runs tasks one after another. Each starts when the previous one has ended, even if that failed.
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

/** Like `oneAtATime`, for a cleaner's requests. A log-out cancels waiting tasks, and later ones don't wait for those still running. */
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
