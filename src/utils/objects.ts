/** Converts the keys of a record from "first_name" to "firstName", but not those of nested records. */
export const convertObjectKeysToCamelCase = (object: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  Object.fromEntries(Object.entries(object).map(([key, value]) => [key.replace(/_(\w)/g, (_, next: string) => next.toUpperCase()), value]));
