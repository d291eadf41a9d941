type Value = string | number | boolean | null | undefined;

export type QueryParams = Readonly<Record<string, Value | readonly Value[]>>;

/** Returns the parameters as a query string, sorted by name. `listSuffix` follows the name of a list, as in "ids[]=1&ids[]=2". */
export function queryString(params: QueryParams, listSuffix = ''): string {
  return Object.keys(params)
    .sort()
    .flatMap((name) => {
      const value = params[name];
      return isList(value) ? value.map((one) => pair(name + listSuffix, one)) : pair(name, value);
    })
    .filter((text) => text !== undefined)
    .join('&');
}

const isList = (value: QueryParams[string]): value is readonly Value[] => Array.isArray(value);

function pair(name: string, value: Value) {
  if (value === undefined) return undefined;
  return value === null ? encode(name) : `${encode(name)}=${encode(String(value))}`;
}

const encode = (text: string) =>
  encodeURIComponent(text).replace(/[!'()*]/g, (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`);
