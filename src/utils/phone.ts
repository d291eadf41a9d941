import parsePhoneNumber from 'libphonenumber-js';

/** Reads a phone number in international form; nothing when the text is none. */
export const parseNumber = (text: string | null | undefined) => parsePhoneNumber(text ?? '');

/** The number as the phone's dialler wants it. */
export function formatPhoneNumberToCall(number: string | null | undefined) {
  if (!number) return null;
  return number.startsWith('+') ? number : `+${number}`;
}

/** How the phone input shares its width: the calling code, the gap, the number. */
export const phoneInputDisposition = (callingCode?: string | number) => [String(callingCode ?? '').length < 3 ? 2 : 3, 0, 4] as const;
