/**
 * Detects stale responses: when several loads fill the same place, only the latest one may be used.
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
 * Prevents a race condition between loads and changes: a response that was requested before a change ended may be stale, so `read`
 * repeats the request.
 *
 *     const inventory = upToDate();
 *
 *     const items = await inventory.read(() => fetchInventory(id));
 *     await inventory.change(() => saveInventory(id, items));
 *
 * Call `changed` for a change that was made elsewhere, e.g. one reported by a push message. `read` doesn't repeat the request if its
 * optional second argument, `isNewest`, returns false.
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
  /** A failed change counts too, because only its response may have been lost. */
  const change = <Answer>(send: () => Promise<Answer>): Promise<Answer> => send().finally(changed);
  return { read, change, changed };
}
