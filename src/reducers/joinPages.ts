/** A list with its next page. Pages move while rows come and go: one that comes again counts as it is now, and shows once. */
export function joinPages<Row extends { id: number | string }>(list: readonly Row[], more: readonly Row[]): Row[] {
  const arrived = new Map(more.map((row) => [String(row.id), row]));
  const known = new Set(list.map(({ id }) => String(id)));
  return [...list.map((row) => arrived.get(String(row.id)) ?? row), ...more.filter(({ id }) => !known.has(String(id)))];
}
