export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Returns the values that the cleaner has changed. The others may be newer elsewhere. */
export const changesOf = <Values extends object>(form: Values, before: Values): Partial<Values> =>
  Object.fromEntries(Object.entries(form).filter(([name, value]) => !isSame(value, before[name as keyof Values]))) as Partial<Values>;
