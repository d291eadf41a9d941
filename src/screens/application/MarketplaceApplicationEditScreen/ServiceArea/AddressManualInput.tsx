import { BCTextInput } from '@brcv/brindlecove-shared-react';
import { useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { useT } from '../../../../hooks/useT';
import type { TypedAddress } from '../../../../reducers/serviceAreaMKTApplication';
import { marketplaceApplicationServiceAreaTestIds as ids } from '../../../../utils/applicationTestIds';
import { setTestId } from '../../../../utils/testIds';

const fields = [
  { name: 'address', label: 'street', testId: ids.MANUAL_INPUT_STREET, isRequired: true },
  { name: 'unit', label: 'unitField', testId: ids.MANUAL_INPUT_UNIT, isRequired: false },
  { name: 'city', label: 'city', testId: ids.MANUAL_INPUT_CITY, isRequired: true },
  { name: 'state', label: 'state', testId: ids.MANUAL_INPUT_STATE, isRequired: true },
  { name: 'country', label: 'country', testId: ids.MANUAL_INPUT_COUNTRY, isRequired: true },
  { name: 'zip_code', label: 'zipCode', testId: ids.MANUAL_INPUT_POSTAL_CODE, isRequired: false },
] as const;

type AddressManualInputProps = {
  address: TypedAddress;
  change: (field: (typeof fields)[number]['name'], value: string) => void;
  attemptedToProceed: boolean;
};

export function AddressManualInput({ address, change, attemptedToProceed }: AddressManualInputProps) {
  const t = useT();
  const inputs = useRef<(TextInput | null)[]>([]);
  return (
    <View>
      {fields.map(({ name, label, testId, isRequired }, i) => {
        const isLast = i === fields.length - 1;
        const value = address[name] ?? '';
        return (
          <BCTextInput
            key={name}
            forwardRef={(input) => {
              inputs.current[i] = input;
            }}
            label={t(`addressFields.${label}`)}
            value={value}
            onChangeText={(text) => change(name, text)}
            error={attemptedToProceed && isRequired && !value.trim()}
            errorMessage={t('fieldIsRequired')}
            returnKeyType={isLast ? 'done' : 'next'}
            submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
            onSubmitEditing={() => inputs.current[i + 1]?.focus()}
            {...setTestId(testId)}
          />
        );
      })}
    </View>
  );
}
