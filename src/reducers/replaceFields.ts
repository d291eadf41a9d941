/** Type-safe `Object.assign`. */
export function replaceFields<State extends object>(state: State, fields: Partial<NoInfer<State>>) {
  // Returns nothing, so a reducer can return this call and Immer keeps the changed draft.
  Object.assign(state, fields);
}
