import { BCTextInput } from '@brcv/brindlecove-shared-react';
import type { RefObject } from 'react';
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

export type AddressInputs = { [name in keyof TypedAddress]?: TextInput | null };

type AddressManualInputProps = {
  inputsRef: RefObject<AddressInputs>;
  address: TypedAddress;
  change: (field: (typeof fields)[number]['name'], value: string) => void;
  attemptedToProceed: boolean;
};

export function AddressManualInput({ inputsRef, address, change, attemptedToProceed }: AddressManualInputProps) {
  const t = useT();
  return (
    <View>
      {fields.map(({ name, label, testId, isRequired }, i) => {
        const next = fields[i + 1]?.name;
        const value = address[name] ?? '';
        return (
          <BCTextInput
            key={name}
            forwardRef={(input) => {
              inputsRef.current[name] = input;
            }}
            label={t(`addressFields.${label}`)}
            value={value}
            onChangeText={(text) => change(name, text)}
            error={attemptedToProceed && isRequired && !value.trim()}
            errorMessage={t('fieldIsRequired')}
            returnKeyType={next ? 'next' : 'done'}
            submitBehavior={next ? 'submit' : 'blurAndSubmit'}
            onSubmitEditing={() => next && inputsRef.current[next]?.focus()}
            {...setTestId(testId)}
          />
        );
      })}
    </View>
  );
}
