/*
 * Checks that `readShown` loads pages in sequence, copes with a removed row and gives up when a
 * newer load starts.
 */
import { newestWins } from './latest';
import { readShown } from './readShown';

/** Returns a loader for a list with two rows per page. `meanwhile` is called after each response. */
function open(rows: number[], meanwhile: () => void = () => {}) {
  let underWay = 0;
  return async (page: number) => {
    underWay += 1;
    // Fails if a second page is requested before the first has arrived.
    expect(underWay).toBe(1);
    const answer = { rows: rows.slice(page * 2 - 2, page * 2), total: rows.length };
    await new Promise(setImmediate);
    underWay -= 1;
    meanwhile();
    return answer;
  };
}

/**
 * Drops duplicates, since a page that is loaded again may repeat rows.
 */
const rowsOf = (pages: { rows: number[] }[]) => [...new Set(pages.flatMap(({ rows }) => rows))];

test('the visible pages load one by one', async () => {
  expect(rowsOf(await readShown(open([1, 2, 3, 4, 5, 6]), 2, () => true))).toEqual([1, 2, 3, 4]);
});

test('no row is skipped if one is removed while loading', async () => {
  const rows = [1, 2, 3, 4, 5, 6];
  // After the removal, page 2 is [4, 5] with total 5 instead of 6, so page 1 is read again as [2,
  // 3], which recovers row 3.
  const read = open(rows, () => rows[0] === 1 && rows.shift());
  expect(rowsOf(await readShown(read, 3, () => true))).toEqual([1, 2, 3, 4, 5, 6]);
});

test('loading stops when a newer load starts', async () => {
  const start = newestWins();
  const read = jest.fn(open([1, 2, 3, 4], start));
  expect(await readShown(read, 2, start())).toEqual([]);
  expect(read).toHaveBeenCalledTimes(1);
});
