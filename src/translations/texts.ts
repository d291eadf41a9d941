/** A string table, or a group in it: texts and further groups by key segment. */
export type Texts = { readonly [segment: string]: string | Texts };
