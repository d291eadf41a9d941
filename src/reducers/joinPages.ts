/** A list with its next page. Pages move while rows come and go: one that comes again counts as it is now, and shows once. */
export const joinPages = <Row extends { id: unknown }>(list: readonly Row[], more: readonly Row[]): Row[] => [
  ...new Map([...list, ...more].map((row) => [row.id, row])).values(),
];
