/**
 * Returns a function that tells the list which visible row may stay in place when `before` is replaced with `after`. At the top, there is
 * none, so that new rows are visible. Further down, it must not be a row that has moved up, e.g. a conversation with a new message: the
 * list would follow it.
 */
export function mayAnchor<Item>(before: readonly Item[], after: readonly Item[], keyOf: (item: Item) => string, isAtTop: () => boolean) {
  let movedUp: Set<string> | undefined;
  return (item: Item) => {
    if (isAtTop()) return false;
    movedUp ??= findMovedUp(before.map(keyOf), after.map(keyOf));
    return !movedUp.has(keyOf(item));
  };
}

/** Returns the rows that are now above a row that was above them. */
function findMovedUp(before: string[], after: string[]) {
  const places = new Map(before.map((key, place) => [key, place]));
  const movedUp = new Set<string>();
  let highest = before.length;
  for (const key of after.reverse()) {
    const place = places.get(key) ?? before.length;
    if (place > highest) movedUp.add(key);
    highest = Math.min(highest, place);
  }
  return movedUp;
}
