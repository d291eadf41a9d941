/** One of the choices of a picker: the same as another when their values are. */
export type Option<Value = unknown> = { label: string; value: Value };
