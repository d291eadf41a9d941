const OWNER_NAME_LENGTH = 30;

/** The text with its first letter in capitals. */
export const capitalize = (text?: unknown) => (typeof text === 'string' ? text.charAt(0).toUpperCase() + text.slice(1) : '');

/** The text without line breaks, for what takes a single line. */
export const onOneLine = (text: string) => text.replace(/[\r\n]+/g, ' ');

/** Not everybody has told the platform both names. */
export const fullName = (first?: string | null, last?: string | null) => [first, last].filter(Boolean).join(' ');

/** A customer's name, cut where it would fill the line. */
export const getPropertyOwnerShortnedName = (name?: string | null) =>
  name && name.length > OWNER_NAME_LENGTH ? `${name.slice(0, OWNER_NAME_LENGTH)}...` : (name ?? '');

let collator: Intl.Collator | undefined;

/** Which of two texts comes first in a list. On a phone `localeCompare` would build the whole order anew for each pair. */
export function compareTexts(one: string, other: string): number {
  collator ??= new Intl.Collator();
  return collator.compare(one, other);
}

/** A text or key in the server's spelling: "Cleaning Experience" and "cleaningExperience" are "cleaning_experience", "LICENSE" is "license". */
export const toSnakeCase = (text: string) =>
  text
    .trim()
    .replace(/(\p{Ll}|\p{N})(?=\p{Lu})/gu, '$1_')
    .replace(/[\s_-]+/g, '_')
    .toLowerCase();

export { toSnakeCase as handleDecamelizeToSnakeCase };
