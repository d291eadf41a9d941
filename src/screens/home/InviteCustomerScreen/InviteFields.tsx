import { BCTextInput } from '@brcv/brindlecove-shared-react';
import { type UseFormReturn, useController, useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { FormTextInput } from '../../../components/FormTextInput';
import { PhoneField } from '../../../components/PhoneField';
import { SimplePickChoose } from '../../../components/SimplePickChoose';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';
import { onOneLine } from '../../../utils/wording';
import type { InviteForm } from './inviteForm';

export function InviteFields({ control, setFocus }: Pick<UseFormReturn<InviteForm>, 'control' | 'setFocus'>) {
  const t = useT();
  const method = useController({ control, name: 'invite_method' });
  const phone = useController({ control, name: 'phone' });
  const message = useController({ control, name: 'custom_message' });
  const { isSubmitting } = useFormState({ control });
  const phoneError = phone.fieldState.error?.message;
  const messageError = message.fieldState.error?.message;
  const options = [
    { label: t('sms'), value: 'sms' },
    { label: t('email'), value: 'email' },
  ];
  return (
    <>
      <View style={styles.row}>
        <View style={styles.method}>
          <SimplePickChoose
            titleInput={t('emailPhone')}
            titleModal={t('chooseOption')}
            bg={themeColors.input}
            titleBg="transparent"
            disabled={isSubmitting}
            options={options}
            value={options.find(({ value }) => value === method.field.value)}
            setChosen={({ value }) => method.field.onChange(value)}
          />
        </View>
        <View style={styles.name}>
          <FormTextInput
            control={control}
            name="name"
            editable={!isSubmitting}
            label={t('name')}
            labelTextStyle="headline1"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => setFocus(method.field.value === 'email' ? 'email' : 'phone')}
          />
        </View>
      </View>
      {method.field.value === 'email' ? (
        <FormTextInput
          control={control}
          name="email"
          editable={!isSubmitting}
          label={t('email')}
          labelTextStyle="headline1"
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          returnKeyType="go"
        />
      ) : (
        <PhoneField
          forwardRef={phone.field.ref}
          label={t('inviteCustomerScreen.inputs.phoneNumber')}
          labelTextStyle="headline1"
          editable={!isSubmitting}
          phone={phone.field.value}
          onChangePhone={phone.field.onChange}
          error={Boolean(phoneError)}
          errorMessage={phoneError && t(phoneError)}
        />
      )}
      <BCTextInput
        forwardRef={message.field.ref}
        label={t('inviteCustomerScreen.inputs.message')}
        labelTextStyle="headline1"
        multiline
        height={88}
        submitBehavior="blurAndSubmit"
        editable={!isSubmitting}
        value={message.field.value}
        // The message is sent as one line.
        onChangeText={(text) => message.field.onChange(onOneLine(text))}
        error={messageError}
        errorMessage={messageError && t(messageError)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  // Grows if the translated title is long.
  method: { minWidth: '36%', maxWidth: '50%' },
  name: { flex: 1 },
});
