/** `Object.assign` that knows the record's fields. */
export function replaceFields<State extends object>(state: State, fields: Partial<NoInfer<State>>) {
  Object.assign(state, fields);
}
