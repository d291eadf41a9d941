/**
 * How a slice's record follows from the server's, one row a field:
 * the server's key, the value before anything is loaded, and what stands in where the server sends none.
 */
export type ServerFields<Answer> = Record<
  string,
  { [Key in keyof Answer]-?: readonly [key: Key, initial: unknown, whenMissing?: Answer[Key]] }[keyof Answer]
>;

type Joined<One, Other> = [One] extends [Other] ? Other : One | Other;

type Value<Answer, Row> = Row extends readonly [infer Key extends keyof Answer, unknown, infer WhenMissing]
  ? Joined<WhenMissing, NonNullable<Answer[Key]>>
  : Row extends readonly [infer Key extends keyof Answer, unknown]
    ? Answer[Key]
    : never;

/** The part of a slice's record that comes from the server, before and after it has been loaded. */
export type Stored<Answer, Fields extends ServerFields<Answer>> = {
  [Name in keyof Fields]: Joined<Fields[Name][1], Value<Answer, Fields[Name]>>;
};

export const initialValues = <Fields extends Record<string, readonly [PropertyKey, unknown, unknown?]>>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).map(([name, [, initial]]) => [name, initial])) as {
    [Name in keyof Fields]: Fields[Name][1];
  };

export function readAnswer<Answer, Fields extends ServerFields<Answer>>(answer: Answer, fields: Fields) {
  const read = ([key, initial, ...whenMissing]: ServerFields<Answer>[string]) => {
    const value = whenMissing.length > 0 ? (answer[key] ?? whenMissing[0]) : answer[key];
    return typeof initial === 'boolean' ? yesOrNo(value) : value;
  };
  return Object.fromEntries(Object.entries(fields).map(([name, row]) => [name, read(row)])) as Stored<Answer, Fields>;
}

/** The platform also writes yes and no as numbers or texts: screens would draw a 0, and take "0" for a yes. */
export const yesOrNo = <Value>(value: Value) => flags.get(value) ?? value;

const flags = new Map<unknown, boolean>([
  [0, false],
  ['0', false],
  [1, true],
  ['1', true],
]);
