/** Option of a picker. Two options are the same if their values are equal. */
export type Option<Value = unknown> = { label: string; value: Value };
