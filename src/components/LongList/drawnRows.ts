/** The rows from `first` up to `last` are drawn, below an empty space in place of those above. */
export type DrawnRows = { first: number; last: number; heightAbove: number };

/** What shows of a list, and where its drawn rows lie; in pixels from the same origin. */
export type Positions = { top: number; bottom: number; rowsTop: number; heights: number[] };

/** So far beyond what shows rows are drawn; those twice as far away go. */
const MARGIN = 400;

/** What to draw next: one row more, or as many as are missing where they should show. The same object when all is well. */
export function followScroll(rows: DrawnRows, { top, bottom, rowsTop, heights }: Positions, count: number, rowHeight: number): DrawnRows {
  const rowsBottom = heights.reduce((sum, height) => sum + height, rowsTop);
  const [firstHeight = 0, lastHeight = 0] = [heights[0], heights.at(-1)];
  const rowsIn = (height: number) => Math.max(1, Math.ceil(height / rowHeight));

  const isElsewhere = rowsBottom < top || rowsTop > bottom;
  if (isElsewhere) {
    const index = Math.min(count - 1, Math.max(0, rows.first + Math.round((top - rowsTop) / rowHeight)));
    return index === rows.first ? rows : moveRows(rows, index, rowHeight);
  }

  let next = rows;
  if (rowsTop + firstHeight < top - 2 * MARGIN) next = { ...next, first: next.first + 1, heightAbove: next.heightAbove + firstHeight };
  if (rowsBottom - lastHeight > bottom + 2 * MARGIN) next = { ...next, last: next.last - 1 };
  if (rowsBottom < bottom + MARGIN && next.last < count) {
    next = { ...next, last: Math.min(count, next.last + rowsIn(bottom - rowsBottom)) };
  } else if (rowsTop > top - MARGIN && next.first > 0) {
    next = { ...moveRows(next, next.first - rowsIn(rowsTop - top), rowHeight), last: next.last };
  }
  return next;
}

/** As many rows from another one on. The height of those between is a guess. */
export function moveRows({ first, last, heightAbove }: DrawnRows, index: number, rowHeight: number): DrawnRows {
  const target = Math.max(0, index);
  const height = Math.max(0, heightAbove + (target - first) * rowHeight);
  return { first: target, last: target + last - first, heightAbove: target === 0 ? 0 : height };
}

/** Which of the drawn rows lies at an offset from the first one's top; beyond them it is the last. */
export function rowAt(offset: number, heights: number[]): number {
  let end = 0;
  const index = heights.findIndex((height) => {
    end += height;
    return end > offset;
  });
  return index < 0 ? heights.length - 1 : index;
}
