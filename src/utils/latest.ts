/**
 * The newest question wins: of several loads that fill the same place, only the last one's answer counts.
 *
 *     const startLoad = newestWins();
 *
 *     const isNewest = startLoad();
 *     const offers = await fetchOffers(filter);
 *     if (isNewest()) dispatch(setOffers(offers));
 */
export function newestWins() {
  let newest = 0;
  return () => {
    newest += 1;
    const own = newest;
    return () => own === newest;
  };
}

/**
 * What was read before a change has ended may not know of it: it is read again.
 *
 *     const inventory = upToDate();
 *
 *     const items = await inventory.read(() => fetchInventory(id));
 *     await inventory.change(() => saveInventory(id, items));
 *
 * `changed` is for a change that was made elsewhere, of which the app only hears. Nothing is read again for who has no use for it any more,
 * as `isNewest` tells.
 */
export function upToDate() {
  let changes = 0;
  const read = async <Answer>(request: () => Promise<Answer>, isNewest = () => true): Promise<Answer> => {
    const before = changes;
    const answer = await request();
    return before === changes || !isNewest() ? answer : read(request, isNewest);
  };
  const changed = () => {
    changes += 1;
  };
  /** Also one that has failed: only the answer may have got lost. */
  const change = <Answer>(send: () => Promise<Answer>): Promise<Answer> => send().finally(changed);
  return { read, change, changed };
}
