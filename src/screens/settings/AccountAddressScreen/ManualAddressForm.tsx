import { BCTextInput } from '@brcv/brindlecove-shared-react';
import { useRef } from 'react';
import { type TextInput, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { accountAddressTestIds as ids } from './testIds';
import type { ManualAddress } from './useAccountAddress';

const fields = [
  { name: 'street', testId: ids.MANUAL_INPUT_STREET },
  { name: 'city', testId: ids.MANUAL_INPUT_CITY },
  { name: 'state', testId: ids.MANUAL_INPUT_STATE },
  { name: 'country', testId: ids.MANUAL_INPUT_COUNTRY },
] as const;

type ManualAddressFormProps = { typed: ManualAddress; type: (typed: ManualAddress) => void; hasTried: boolean };

export function ManualAddressForm({ typed, type, hasTried }: ManualAddressFormProps) {
  const t = useT();
  const inputs = useRef<(TextInput | null)[]>([]);
  return (
    <View accessible={false}>
      {fields.map(({ name, testId }, i) => (
        <BCTextInput
          key={name}
          forwardRef={(input) => {
            inputs.current[i] = input;
          }}
          label={`${t(`addressFields.${name}`)} *`}
          value={typed[name]}
          onChangeText={(text) => type({ ...typed, [name]: text })}
          error={hasTried && typed[name].trim() === ''}
          errorMessage={t('fieldIsRequired')}
          {...(i < fields.length - 1 ? { returnKeyType: 'next', submitBehavior: 'submit' } : { returnKeyType: 'done' })}
          onSubmitEditing={() => inputs.current[i + 1]?.focus()}
          {...setTestId(testId)}
        />
      ))}
    </View>
  );
}
