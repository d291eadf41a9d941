import type { Bounds } from '../bounds';

const most = 20;

/** Returns the years to choose from: all between close bounds, otherwise 20 that include the active year. */
export function yearsAround(year: number, { minimumDate, maximumDate }: Bounds) {
  const first = minimumDate?.getFullYear();
  const last = maximumDate?.getFullYear();
  const isNear = (bound: number) => Math.abs(year - bound) < 10;

  if (first !== undefined && last !== undefined) return last - first < 10 ? yearsFrom(first, last - first + 1) : yearsFrom(year - 10);
  if (first !== undefined && isNear(first)) return yearsFrom(first);
  if (last !== undefined && isNear(last)) return yearsFrom(last - most + 1);
  return yearsFrom(year - 10);
}

export const yearsFrom = (first: number, length = most) => Array.from({ length }, (_, index) => first + index);
