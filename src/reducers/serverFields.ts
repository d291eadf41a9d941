/**
 * Maps the fields of a slice to those of the server. Each row contains the server's key, the initial value, and optionally a default for
 * when the server sends no value.
 */
export type ServerFields<Answer> = Record<
  string,
  { [Key in keyof Answer]-?: readonly [key: Key, initial: unknown, whenMissing?: Answer[Key]] }[keyof Answer]
>;

/** Union of two types, or just the second if it includes the first. */
type Joined<One, Other> = [One] extends [Other] ? Other : One | Other;

type Value<Answer, Row> = Row extends readonly [infer Key extends keyof Answer, unknown, infer WhenMissing]
  ? Joined<WhenMissing, NonNullable<Answer[Key]>>
  : Row extends readonly [infer Key extends keyof Answer, unknown]
    ? Answer[Key]
    : never;

/** The fields of a slice that come from the server, before and after loading. */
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

/** The server also sends booleans as numbers or strings. React Native would render a 0, and "0" is truthy. */
export const yesOrNo = <Value>(value: Value) => flags.get(value) ?? value;

const flags = new Map<unknown, boolean>([
  [0, false],
  ['0', false],
  [1, true],
  ['1', true],
]);
