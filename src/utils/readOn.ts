/**
 * Reads a later page of a list. Where rows have gone since, those behind them have moved up onto the page before:
 * that one comes second then, so that none is missed.
 */
export async function readOn<Page extends { total: number }>(
  read: (page: number) => Promise<Page>,
  page: number,
  knownTotal: number,
): Promise<[page: Page, before?: Page]> {
  const next = await read(page);
  return next.total < knownTotal ? [next, await read(page - 1)] : [next];
}
