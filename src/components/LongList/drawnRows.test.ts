import { type DrawnRows, followScroll, rowAt } from './drawnRows';

const heights = Array.from({ length: 500 }, (_, i) => 200 + (i % 3) * 80);
const WINDOW = 700;

/** Draws step by step, as frames would, until nothing more is to be done. */
function settle(rows: DrawnRows, top: number): DrawnRows {
  const drawn = heights.slice(rows.first, rows.last);
  const next = followScroll(rows, { top, bottom: top + WINDOW, rowsTop: rows.heightAbove, heights: drawn }, heights.length, 280);
  return next === rows ? rows : settle(next, top);
}

test.each([
  ['a little', 300],
  ['a screen', 700],
  ['far away', 60_000],
  ['back to the first row', 0],
  ['beyond the last row', 500 * 280 + 5000],
])('scrolled %s, all that shows is drawn and little more', (_, distance) => {
  const start = settle({ first: 100, last: 102, heightAbove: 28_000 }, 28_000);
  const top = distance === 0 ? 0 : 28_000 + distance;
  const { first, last, heightAbove } = settle(start, top);
  const bottom = heightAbove + heights.slice(first, last).reduce((sum, height) => sum + height, 0);

  expect(heightAbove).toBeLessThanOrEqual(top);
  if (last < heights.length) expect(bottom).toBeGreaterThanOrEqual(top + WINDOW);
  expect(last - first).toBeLessThan(14);
});

test.each([
  [0, 0],
  [199, 0],
  [200, 1],
  [9999, 1],
  [-60, 0],
])('at the offset %d lies the row %d', (offset, row) => {
  expect(rowAt(offset, [200, 300])).toBe(row);
});
