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
