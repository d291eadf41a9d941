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

/** A phone number while it is typed. */
export type TypedPhone = {
  digits: string;
  /** The country's two-letter code. */
  country: string;
  callingCode: string;
};

export const noPhone: TypedPhone = { digits: '', country: 'US', callingCode: '1' };

/** The digits that follow the calling code. At home many write a zero before them, with which no message would arrive. */
export function nationalDigits({ digits, callingCode }: TypedPhone): string {
  const number = parseNumber(`+${callingCode}${digits}`);
  return number?.isValid() ? number.nationalNumber : digits;
}

/** The international form; the empty text as long as nothing is typed. */
export const internationalNumber = (phone: TypedPhone) => phone.digits && `+${phone.callingCode}${nationalDigits(phone)}`;

/** Takes a stored number apart, to be changed in a phone input. */
export function typedPhone(stored: string | null | undefined): TypedPhone {
  const { nationalNumber, country, countryCallingCode } = parseNumber(stored) ?? {};
  if (!nationalNumber || !countryCallingCode) return { ...noPhone, digits: stored?.replace(/\D/g, '') ?? '' };
  return { digits: nationalNumber, country: country ?? noPhone.country, callingCode: countryCallingCode };
}
