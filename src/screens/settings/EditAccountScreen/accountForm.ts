import { z } from 'zod';
import type { ContractorState } from '../../../reducers/contractorRecord';
import type { AccountValues } from '../../../services/account';
import { internationalNumber, noPhone, parseNumber, type TypedPhone, typedPhone } from '../../../utils/phone';

/** A preference without a value is one that the platform has never heard of. */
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
    phone: parseNumber(contractor.phoneNumber) ? typedPhone(contractor.phoneNumber) : noPhone,
    password: '',
    newPassword: '',
    biometricAuthentication,
    language: contractor.localeCode,
    usesMilitaryTime: switchValue(contractor.usesMilitaryTime),
    firstDayOfWeek: switchValue(contractor.firstDayOfWeek),
    usesMiles: switchValue(contractor.usesMiles),
  };
}

/** The platform writes yes and no as numbers, as texts or as true and false. */
const switchValue = (value: unknown) => {
  if (value === true || value === '1') return 1;
  if (value === false || value === '0') return 0;
  return value === 1 || value === 0 ? value : undefined;
};

type AccountErrors = Partial<Record<keyof AccountForm, string>>;

/** What is wrong, as keys of texts. */
export function errorsOf(form: AccountForm): AccountErrors {
  const missing = (isMissing: boolean) => (isMissing ? 'fieldIsRequired' : undefined);
  const isEmail = z.email().safeParse(form.email.trim()).success;
  return {
    email: missing(form.email.trim() === '') ?? (isEmail ? undefined : 'errors.validEmailFormat'),
    phone: parseNumber(internationalNumber(form.phone))?.isValid() ? undefined : 'errors.addValidPhoneNumber',
    password: missing(form.newPassword !== '' && form.password === ''),
    language: missing(!form.language),
    usesMilitaryTime: missing(form.usesMilitaryTime === undefined),
    firstDayOfWeek: missing(form.firstDayOfWeek === undefined),
    usesMiles: missing(form.usesMiles === undefined),
  };
}

/** What the platform gets of a form without errors. */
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
