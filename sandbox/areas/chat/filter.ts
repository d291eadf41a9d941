type Condition = unknown;
export type Filter = Record<string, Condition>;

type Operator = (value: unknown[], wanted: unknown) => boolean;

const operators: Record<string, Operator> = {
  $eq: (value, wanted) => value.includes(wanted),
  $in: (value, wanted) => Array.isArray(wanted) && value.some((one) => wanted.includes(one)),
  /** Matches the beginning of any word. */
  $autocomplete: (value, wanted) =>
    value.some((one) => ` ${String(one).toLowerCase()}`.includes(` ${String(wanted).trim().toLowerCase()}`)) &&
    String(wanted).trim() !== '',
};

/**
 * Returns whether a record matches a query's filter. A field may hold several values. Throws if the service doesn't support a field or
 * operator.
 */
export const fits = (record: Record<string, unknown>, filter: Filter) =>
  Object.entries(filter).every(([field, condition]) => {
    if (!(field in record)) throw refusal(`unknown field "${field}"`);
    const value = [record[field]].flat();
    if (typeof condition !== 'object' || condition === null) return value.includes(condition);
    return Object.entries(condition).every(([name, wanted]) => {
      const operator = operators[name];
      if (!operator) throw refusal(`unknown operator "${name}"`);
      return operator(value, wanted);
    });
  });

const refusal = (message: string) => Object.assign(new Error(message), { statusCode: 400 });
