/** The same record with its own keys in the app's spelling ("first_name" becomes "firstName"); records inside keep theirs. */
export const convertObjectKeysToCamelCase = (object: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  Object.fromEntries(Object.entries(object).map(([key, value]) => [key.replace(/_(\w)/g, (_, next: string) => next.toUpperCase()), value]));
