import parsePhoneNumber from 'libphonenumber-js';
import { z } from 'zod';

/** Reads a phone number in international form; nothing when the text is none. */
export const parseNumber = (text: string | null | undefined) => parsePhoneNumber(text ?? '');

/** The number as the phone's dialler wants it. */
export function formatPhoneNumberToCall(number: string | null | undefined) {
  if (!number) return null;
  return number.startsWith('+') ? number : `+${number}`;
}

/** How the phone input shares its width: the calling code, the gap, the number. */
export const phoneInputDisposition = (callingCode?: string | number) => [String(callingCode ?? '').length < 3 ? 2 : 3, 0, 4] as const;

export const typedPhoneShape = z.object({
  digits: z.string(),
  /** The country's two-letter code. */
  country: z.string(),
  callingCode: z.string(),
});

/** A phone number while it is typed. */
export type TypedPhone = z.infer<typeof typedPhoneShape>;

export const noPhone: TypedPhone = { digits: '', country: 'US', callingCode: '1' };

/** What was typed or pasted as the number: text with "+" or "00" before it brings its own country, once it can be a whole number. */
export function typeDigits(phone: TypedPhone, text: string): TypedPhone {
  const digits = text.replace(/\D/g, '');
  const [, prefix = ''] = /^\s*(\+|00)/.exec(text) ?? [];
  const typed = prefix && typedPhone(`+${prefix === '+' ? digits : digits.slice(2)}`);
  if (typed && isPossibleNumber(typed)) return typed;
  return { ...phone, digits: prefix === '+' ? `+${digits}` : digits };
}

/** Whether there can be such a number at all: no message would arrive at another. New ones may be unknown to the app. */
export const isPossibleNumber = ({ digits, callingCode }: TypedPhone) =>
  !digits.startsWith('+') && Boolean(parseNumber(`+${callingCode}${digits}`)?.isPossible());

/** The digits that follow the calling code. At home many write a zero before them, with which no message would arrive. */
export function nationalDigits({ digits, callingCode }: TypedPhone): string {
  const number = parseNumber(`+${callingCode}${digits}`);
  return number?.isValid() ? number.nationalNumber : digits;
}

/** The international form; the empty text as long as nothing is typed. */
export const internationalNumber = (phone: TypedPhone) => phone.digits && `+${phone.callingCode}${nationalDigits(phone)}`;

/** Takes a stored number apart, to be changed in a phone input. */
export function typedPhone(stored: string | null | undefined): TypedPhone {
  const number = parseNumber(stored);
  if (!number) return { ...noPhone, digits: stored?.replace(/\D/g, '') ?? '' };
  // Several countries may share a calling code.
  const [country = noPhone.country] = number.country ? [number.country] : number.getPossibleCountries();
  return { digits: number.nationalNumber, country, callingCode: number.countryCallingCode };
}
