import { parseNumber } from '../../../../utils/phone';
import type { Translate } from '../../../../utils/translation';

/** Codes are read aloud in two parts. */
export const formattedInviteToken = (token: string) => `${token.slice(0, 3)}-${token.slice(3, 8)}`;

/** Returns the number unchanged if it can't be parsed. */
export function formattedPhoneNumber(phone: string | null | undefined): string {
  if (!phone) return '';
  const number = parseNumber(phone);
  return number ? `+${number.countryCallingCode}  ${number.nationalNumber}` : phone;
}

/** Returns e.g. "Cleaning, Inspection and Maintenance". */
export const formatDisplayedRoles = (names: string[], t: Translate) => names.join(', ').replace(/, ([^,]*)$/, ` ${t('and')} $1`);
