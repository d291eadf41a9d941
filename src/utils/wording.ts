const OWNER_NAME_LENGTH = 30;

/** The text with its first letter in capitals. */
export const capitalize = (text?: unknown) => (typeof text === 'string' ? text.charAt(0).toUpperCase() + text.slice(1) : '');

/** A customer's name, cut where it would fill the line. */
export const getPropertyOwnerShortnedName = (name?: string | null) =>
  name && name.length > OWNER_NAME_LENGTH ? `${name.slice(0, OWNER_NAME_LENGTH)}...` : (name ?? '');

/** A text or key in the server's spelling: "Cleaning Experience" and "cleaningExperience" are "cleaning_experience", "LICENSE" is "license". */
export const toSnakeCase = (text: string) =>
  text
    .trim()
    .replace(/(\p{Ll}|\p{N})(?=\p{Lu})/gu, '$1_')
    .replace(/[\s_-]+/g, '_')
    .toLowerCase();

export { toSnakeCase as handleDecamelizeToSnakeCase };
