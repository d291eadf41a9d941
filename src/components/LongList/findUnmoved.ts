/** Sequence of rows, from its last one. */
type Chain = { key: string; place: number; rest?: Chain };

/**
 * Returns a function that tells whether a row has kept its place among the others: whether it is in the longest sequence of rows that is in
 * the same order before and after.
 */
export function findUnmoved<Item>(before: readonly Item[], after: readonly Item[], keyOf: (item: Item) => string) {
  let unmoved: Set<string> | undefined;
  return (item: Item) => {
    unmoved ??= longestInOrder(before.map(keyOf), after.map(keyOf));
    return unmoved.has(keyOf(item));
  };
}

function longestInOrder(before: string[], after: string[]) {
  const places = new Map(before.map((key, place) => [key, place]));
  /** For each length, the sequence that ends first. */
  const chains: Chain[] = [];
  for (const key of after) {
    const place = places.get(key);
    if (place === undefined) continue;
    const length = chains.findLastIndex((chain) => chain.place < place) + 1;
    chains[length] = { key, place, rest: chains[length - 1] };
  }
  const rows = new Set<string>();
  for (let chain = chains.at(-1); chain; chain = chain.rest) rows.add(chain.key);
  return rows;
}
