import { readOn } from './readOn';

/**
 * Reads again the pages that a list shows; none once `isNewest` tells that the list has been asked for anew. One after the other: who has
 * scrolled far would else wait for all of them before anything else opens.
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
