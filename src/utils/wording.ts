const OWNER_NAME_LENGTH = 30;

/** The text with its first letter in capitals. */
export const capitalize = (text?: unknown) => (typeof text === 'string' ? text.charAt(0).toUpperCase() + text.slice(1) : '');

/** A customer's name, cut where it would fill the line. */
export const getPropertyOwnerShortnedName = (name?: string | null) =>
  name && name.length > OWNER_NAME_LENGTH ? `${name.slice(0, OWNER_NAME_LENGTH)}...` : (name ?? '');
