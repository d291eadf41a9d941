import type { Texts } from './texts';

/**
 * A string table made of several parts. Each is read when a text isn't in those before it:
 * the first screen of a start needs only a few.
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
