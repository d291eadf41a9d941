export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Returns only the values that the cleaner has changed, because the others may be newer on the server. */
export const changesOf = <Values extends object>(form: Values, before: Values): Partial<Values> =>
  Object.fromEntries(Object.entries(form).filter(([name, value]) => !isSame(value, before[name as keyof Values]))) as Partial<Values>;
