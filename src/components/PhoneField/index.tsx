import type { ComponentProps } from 'react';
import { phoneInputDisposition, type TypedPhone, typeDigits } from '../../utils/phone';
import { PhoneNumberInput } from '../PhoneNumberInput';

type PhoneFieldProps = Omit<
  ComponentProps<typeof PhoneNumberInput>,
  'countryCode' | 'onSelect' | 'value' | 'onChangeText' | 'useDisposition'
> & {
  phone: TypedPhone;
  onChangePhone: (phone: TypedPhone) => void;
};

/** `PhoneNumberInput` with a single value for the country and the digits. */
export const PhoneField = ({ phone, onChangePhone, ...props }: PhoneFieldProps) => (
  <PhoneNumberInput
    {...props}
    useDisposition={phoneInputDisposition(phone.callingCode)}
    countryCode={phone.country}
    onSelect={({ cca2, callingCode: [callingCode = ''] }) => onChangePhone({ ...phone, country: cca2, callingCode })}
    value={phone.digits}
    onChangeText={(text) => onChangePhone(typeDigits(phone, text))}
  />
);
