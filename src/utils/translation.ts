/** What fills a text's placeholders. `count` also chooses a plural; `locale` reads this one text in another language. */
export type TranslationValues = Readonly<Record<string, string | number | null | undefined>>;

/** The text of a key in the current language; for a key that names a group, the group itself. */
export function t<Result = string>(key: string, _values?: TranslationValues): Result {
  return key as Result;
}
