import type { ContractorState } from '../../../reducers/contractorRecord';
import type { AccountValues } from '../../../services/account';
import { isEmail } from '../../../utils/emailRule';
import { internationalNumber, noPhone, parseNumber, phoneFieldValue, type TypedPhone } from '../../../utils/phone';

/** A preference is undefined if the server has no value for it. */
export type AccountForm = {
  email: string;
  phone: TypedPhone;
  password: string;
  newPassword: string;
  biometricAuthentication: boolean;
  language: string;
  usesMilitaryTime?: number;
  firstDayOfWeek?: number;
  usesMiles?: number;
};

export function formOf(contractor: ContractorState, biometricAuthentication: boolean): AccountForm {
  return {
    email: contractor.email,
    phone: parseNumber(contractor.phoneNumber) ? phoneFieldValue(contractor.phoneNumber) : noPhone,
    password: '',
    newPassword: '',
    biometricAuthentication,
    language: contractor.localeCode,
    usesMilitaryTime: switchValue(contractor.usesMilitaryTime),
    firstDayOfWeek: switchValue(contractor.firstDayOfWeek),
    usesMiles: switchValue(contractor.usesMiles),
  };
}

/** Converts a boolean to 0 or 1. The server may also send it as a number or string. */
const switchValue = (value: unknown) => {
  if (value === true || value === '1') return 1;
  if (value === false || value === '0') return 0;
  return value === 1 || value === 0 ? value : undefined;
};

type AccountErrors = Partial<Record<keyof AccountForm, string>>;

/** Returns the translation keys of the errors. */
export function errorsOf(form: AccountForm): AccountErrors {
  const missing = (isMissing: boolean) => (isMissing ? 'fieldIsRequired' : undefined);
  return {
    email: missing(form.email.trim() === '') ?? (isEmail(form.email.trim()) ? undefined : 'errors.validEmailFormat'),
    phone: parseNumber(internationalNumber(form.phone))?.isValid() ? undefined : 'errors.addValidPhoneNumber',
    password: missing(form.newPassword !== '' && form.password === ''),
    language: missing(!form.language),
    usesMilitaryTime: missing(form.usesMilitaryTime === undefined),
    firstDayOfWeek: missing(form.firstDayOfWeek === undefined),
    usesMiles: missing(form.usesMiles === undefined),
  };
}

/** Converts a valid form for the server. */
export const accountValuesOf = ({ email, phone, password, newPassword, language, ...preferences }: AccountForm): AccountValues => ({
  email: email.trim(),
  phoneNumber: internationalNumber(phone),
  password,
  newPassword,
  language,
  usesMilitaryTime: preferences.usesMilitaryTime ?? 0,
  firstDayOfWeek: preferences.firstDayOfWeek ?? 0,
  usesMiles: preferences.usesMiles ?? 0,
});
