import { readOn } from './readOn';

/**
 * Reloads the pages that a list shows, or returns none once `isNewest` reports a newer load. Loads one page at a time, because other
 * requests would otherwise have to wait for all of them.
 */
export async function readShown<Page extends { total: number }>(
  read: (page: number) => Promise<Page>,
  count: number,
  isNewest: () => boolean,
): Promise<Page[]> {
  const pages: Page[] = [];
  for (let number = 1; number <= count && isNewest(); number += 1) {
    const [page, before] = await readOn(read, number, pages.at(-1)?.total ?? 0);
    pages.push(...(before ? [before, page] : [page]));
  }
  return isNewest() ? pages : [];
}
