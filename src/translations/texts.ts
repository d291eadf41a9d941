/** String table or a group in it, by the segments of its keys. */
export type Texts = { readonly [segment: string]: string | Texts };
