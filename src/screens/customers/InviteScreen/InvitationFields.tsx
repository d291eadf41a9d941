import { BCCard } from '@brcv/brindlecove-shared-react';
import { type UseFormReturn, useController } from 'react-hook-form';
import { FormTextInput } from '../../../components/FormTextInput';
import { PhoneField } from '../../../components/PhoneField';
import { useT } from '../../../hooks/useT';
import { setTestId } from '../../../utils/testIds';
import { type Channel, inviteFormTestIds } from './channels';
import type { InvitationForm } from './invitationForm';
import { ProjectTypeSelector } from './ProjectTypeSelector';

type InvitationFieldsProps = Pick<UseFormReturn<InvitationForm>, 'control' | 'setFocus'> & { channel: Channel };

export function InvitationFields({ control, setFocus, channel }: InvitationFieldsProps) {
  const t = useT();
  const phone = useController({ control, name: 'customerPhoneNumber' });
  const phoneError = phone.fieldState.error?.message;
  const isByEmail = channel.type === 'email';
  const text = (key: string) => t(`inviteScreen.${key}`);
  const toMessage = { returnKeyType: 'next', submitBehavior: 'submit', onSubmitEditing: () => setFocus('customerMessage') } as const;

  return (
    <BCCard p="3">
      <FormTextInput
        control={control}
        name="customerName"
        label={text('customerName')}
        labelTextStyle="headline1"
        placeholder={text('customerNamePlaceholder')}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => setFocus(isByEmail ? 'customerEmail' : 'customerPhoneNumber')}
        {...setTestId(inviteFormTestIds.NAME_INPUT)}
      />
      {isByEmail ? (
        <FormTextInput
          control={control}
          name="customerEmail"
          label={text('customerEmail')}
          labelTextStyle="headline1"
          placeholder={text('customerEmailPlaceholder')}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
          {...toMessage}
          {...setTestId(inviteFormTestIds.EMAIL_INPUT)}
        />
      ) : (
        <PhoneField
          forwardRef={phone.field.ref}
          label={t('phoneNumber')}
          labelTextStyle="headline1"
          placeholder={text('customerPhoneNumberPlaceholder')}
          phone={phone.field.value}
          onChangePhone={phone.field.onChange}
          error={Boolean(phoneError)}
          errorMessage={phoneError && t(phoneError)}
          showMessageDontWorrySharePhone={false}
          inputTestId={inviteFormTestIds.PHONE_INPUT}
          {...toMessage}
        />
      )}
      <ProjectTypeSelector control={control} />
      <FormTextInput
        control={control}
        name="customerMessage"
        label={t('inviteCustomerScreen.inputs.message')}
        labelTextStyle="headline1"
        multiline
        height={120}
        showCounter
        forceErrorStyle
        maxLength={channel.maxMessageLength}
        {...setTestId(inviteFormTestIds.MESSAGE_INPUT)}
      />
    </BCCard>
  );
}
