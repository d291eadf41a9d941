/*
 * Checks when `readOn` loads the previous page again: only a total below the known one, such as 5
 * after 6, causes it.
 */
import { readOn } from './readOn';

test.each([
  ["isn't reloaded if the total is the same", 5, [{ total: 5, rows: [3, 4] }]],
  [
    'is reloaded if a row was removed',
    6,
    [
      { total: 5, rows: [3, 4] },
      { total: 5, rows: [1, 2] },
    ],
  ],
  ["isn't reloaded if a row was added", 4, [{ total: 5, rows: [3, 4] }]],
])('the previous page %s', async (_, knownTotal, pages) => {
  // Page 2 has the rows 3 and 4.
  const read = async (page: number) => ({ total: 5, rows: [page * 2 - 1, page * 2] });
  expect(await readOn(read, 2, knownTotal)).toEqual(pages);
});
