import { parseNumber } from '../../../../utils/phone';
import type { Translate } from '../../../../utils/translation';

/** Codes are read aloud in two parts. */
export const formattedInviteToken = (token: string) => `${token.slice(0, 3)}-${token.slice(3, 8)}`;

/** A number that nobody can read shows as it came. */
export function formattedPhoneNumber(phone: string | null | undefined): string {
  if (!phone) return '';
  const number = parseNumber(phone);
  return number ? `+${number.countryCallingCode}  ${number.nationalNumber}` : phone;
}

/** "Cleaning, Inspection and Maintenance". */
export const formatDisplayedRoles = (names: string[], t: Translate) => names.join(', ').replace(/, ([^,]*)$/, ` ${t('and')} $1`);
