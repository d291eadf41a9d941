import type { Texts } from './texts';

/**
 * Joins the parts of a string table. A part is loaded only if a text isn't in those before it, so that the first screens need only a few.
 */
export function inParts(...parts: readonly (() => Texts)[]): Texts {
  const known = new Map<string, Texts | undefined>();
  const partWith = (segment: string) => {
    if (!known.has(segment)) known.set(segment, parts.find((part) => Object.hasOwn(part(), segment))?.());
    return known.get(segment);
  };
  return new Proxy<Texts>(
    {},
    {
      get: (_, segment) => partWith(String(segment))?.[String(segment)],
      getOwnPropertyDescriptor: (_, segment) => {
        const value = partWith(String(segment))?.[String(segment)];
        return value === undefined ? undefined : { configurable: true, enumerable: true, value };
      },
      ownKeys: () => parts.flatMap((part) => Object.keys(part())),
    },
  );
}
