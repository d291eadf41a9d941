export const capitalize = (text?: unknown) => (typeof text === 'string' ? text.charAt(0).toUpperCase() + text.slice(1) : '');

export const onOneLine = (text: string) => text.replace(/[\r\n]+/g, ' ');

export const fullName = (first?: string | null, last?: string | null) => [first, last].filter(Boolean).join(' ');

export const firstWord = (name?: string | null) => name?.split(' ')[0] ?? '';

/** Returns the first characters of a text. Leaves out half an emoji at the end, which would show as a question mark. */
export const firstLetters = (text: string, length: number) => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');

export const shortened = (text: string, length: number) => (text.length > length ? `${firstLetters(text, length)}...` : text);

export const getPropertyOwnerShortnedName = (name?: string | null) => shortened(name ?? '', 30);

/** Returns a text for searching: without accents, capital letters and curly apostrophes, but of the same length. */
export const plain = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .normalize('NFC')
    .replace(/[‘’]/g, "'")
    .toLowerCase();

let collator: Intl.Collator | undefined;

/** Compares texts for sorting. On a phone, `localeCompare` is slow, because it creates a new collator for each pair. */
export function compareTexts(one: string, other: string): number {
  collator ??= new Intl.Collator();
  return collator.compare(one, other);
}

/** Converts to the server's spelling: "Cleaning Experience" and "cleaningExperience" to "cleaning_experience", "LICENSE" to "license". */
export const toSnakeCase = (text: string) =>
  text
    .trim()
    .replace(/(\p{Ll}|\p{N})(?=\p{Lu})/gu, '$1_')
    .replace(/[\s_-]+/g, '_')
    .toLowerCase();

export { toSnakeCase as handleDecamelizeToSnakeCase };
