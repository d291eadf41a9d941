export const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** Of a form's values those that the cleaner has changed: all others may be newer elsewhere. */
export const changesOf = <Values extends object>(form: Values, before: Values): Partial<Values> =>
  Object.fromEntries(Object.entries(form).filter(([name, value]) => !isSame(value, before[name as keyof Values]))) as Partial<Values>;
