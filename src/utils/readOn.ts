/**
 * Loads a later page of a list. If rows were removed, the next ones have moved to the previous page, so that one is loaded again and
 * returned as the second result.
 */
export async function readOn<Page extends { total: number }>(
  read: (page: number) => Promise<Page>,
  page: number,
  knownTotal: number,
): Promise<[page: Page, before?: Page]> {
  const next = await read(page);
  return next.total < knownTotal ? [next, await read(page - 1)] : [next];
}
