import parsePhoneNumber from 'libphonenumber-js';
import { z } from 'zod';

/** Parses a phone number in international format. Returns `undefined` if it isn't one. */
export const parseNumber = (text: string | null | undefined) => parsePhoneNumber(text ?? '');

/** Returns a number in the format that the phone's dialler needs. */
export function formatPhoneNumberToCall(number: string | null | undefined) {
  if (!number) return null;
  return number.startsWith('+') ? number : `+${number}`;
}

/** Relative widths of the phone input's calling code, gap and number. */
export const phoneInputDisposition = (callingCode?: string | number) => [String(callingCode ?? '').length < 3 ? 2 : 3, 0, 4] as const;

export const typedPhoneShape = z.object({
  /** With a leading "+" until the country is recognised. */
  digits: z.string(),
  /** Two-letter code. */
  country: z.string(),
  callingCode: z.string(),
});

export type TypedPhone = z.infer<typeof typedPhoneShape>;

export const noPhone: TypedPhone = { digits: '', country: 'US', callingCode: '1' };

/** Applies typed or pasted text. A leading "+" or "00" also sets the country, once the number could be complete. */
export function typeDigits(phone: TypedPhone, text: string): TypedPhone {
  const digits = text.replace(/\D/g, '');
  const [, prefix = ''] = /^\D*?(\+|00)/.exec(text) ?? [];
  const typed = prefix && phoneFieldValue(`+${prefix === '+' ? digits : digits.slice(2)}`);
  if (typed && isPossibleNumber(typed)) return typed;
  return { ...phone, digits: prefix === '+' ? `+${digits}` : digits };
}

/** Whether the number could exist and receive messages. Doesn't use `isValid`, which may not know new numbers. */
export function isPossibleNumber({ digits, callingCode }: TypedPhone) {
  const number = parseNumber(`+${callingCode}${digits}`);
  // `isPossible` only checks the length, but after +1, no number starts with 0 or 1.
  if (!number || digits.startsWith('+') || /^\+1[01]/.test(number.number)) return false;
  return number.isPossible();
}

/** Returns the digits after the calling code. Removes the leading zero of domestic numbers, with which messages wouldn't arrive. */
export function nationalDigits({ digits, callingCode }: TypedPhone): string {
  const number = parseNumber(`+${callingCode}${digits}`);
  return number?.isValid() ? number.nationalNumber : digits;
}

/** Returns the international format, or an empty string if nothing is typed. */
export const internationalNumber = (phone: TypedPhone) => phone.digits && `+${phone.callingCode}${nationalDigits(phone)}`;

/** Returns an empty phone input with the cleaner's country, where their customers most likely live. */
export const emptyCustomerPhone = (ownNumber: string): TypedPhone => ({ ...phoneFieldValue(ownNumber), digits: '' });

/** Splits a stored number into the parts of a phone input. */
export function phoneFieldValue(stored: string | null | undefined): TypedPhone {
  const number = parseNumber(stored);
  if (!number) return { ...noPhone, digits: stored?.replace(/\D/g, '') ?? '' };
  // Several countries may share a calling code.
  const [country = noPhone.country] = number.country ? [number.country] : number.getPossibleCountries();
  return { digits: number.nationalNumber, country, callingCode: number.countryCallingCode };
}
