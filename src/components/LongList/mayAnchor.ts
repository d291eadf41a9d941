/**
 * Returns a function that tells the list which visible row may stay in place when `before` is replaced with `after`. At the top, there is
 * none, so that new rows are visible. Further down, it must not be a row that has moved, e.g. a conversation with a new message: the list
 * would follow it.
 */
export function mayAnchor<Item>(before: readonly Item[], after: readonly Item[], keyOf: (item: Item) => string, isAtTop: () => boolean) {
  let unmoved: Set<string> | undefined;
  return (item: Item) => {
    if (isAtTop()) return false;
    unmoved ??= findUnmoved(before.map(keyOf), after.map(keyOf));
    return unmoved.has(keyOf(item));
  };
}

/** Sequence of rows, from its last one. */
type Chain = { key: string; place: number; rest?: Chain };

/** Returns the longest sequence of rows that is in the same order before and after. */
function findUnmoved(before: string[], after: string[]) {
  const places = new Map(before.map((key, place) => [key, place]));
  /** For each length, the sequence that ends first. */
  const chains: Chain[] = [];
  for (const key of after) {
    const place = places.get(key);
    if (place === undefined) continue;
    const length = chains.findLastIndex((chain) => chain.place < place) + 1;
    chains[length] = { key, place, rest: chains[length - 1] };
  }
  const unmoved = new Set<string>();
  for (let chain = chains.at(-1); chain; chain = chain.rest) unmoved.add(chain.key);
  return unmoved;
}
