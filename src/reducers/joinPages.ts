/** Appends the next page to a list. Rows may have moved between pages, so known ones are updated instead of added again. */
export function joinPages<Row extends { id: number | string }>(list: readonly Row[], more: readonly Row[]): Row[] {
  const arrived = new Map(more.map((row) => [String(row.id), row]));
  const known = new Set(list.map(({ id }) => String(id)));
  return [...list.map((row) => arrived.get(String(row.id)) ?? row), ...more.filter(({ id }) => !known.has(String(id)))];
}
