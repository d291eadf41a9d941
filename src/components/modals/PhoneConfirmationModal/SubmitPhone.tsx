import { useController } from 'react-hook-form';
import { useT } from '../../../hooks/useT';
import { PhoneField } from '../../PhoneField';
import { SMSMarketingConsent } from '../../SMSMarketingConsent';
import { ConfirmationForm } from '../ConfirmationForm';
import type { usePhoneForm } from './usePhoneForm';

type SubmitPhoneProps = ReturnType<typeof usePhoneForm> & { close: () => void };

export function SubmitPhone({ control, isSending, confirmPhone, close }: SubmitPhoneProps) {
  const t = useT();
  const text = (key: string) => t(`emailAndPhoneConfirmationFlow.${key}`);
  const { field: phone, fieldState } = useController({ control, name: 'phone' });
  const { field: smsMarketing } = useController({ control, name: 'smsMarketing' });
  const message = fieldState.error?.message;

  return (
    <ConfirmationForm
      title={text('phoneConfirmation')}
      submitLabel={text('confirmMyPhone')}
      isLoading={isSending}
      submit={confirmPhone}
      close={close}
      baseTestId="confirm-phone-button"
    >
      <PhoneField
        label={text('pleaseConfirmPhone')}
        phone={phone.value}
        onChangePhone={phone.onChange}
        error={message !== undefined}
        errorMessage={message && t(message)}
        editable={!isSending}
        inputTestId="confirm-phone-input"
      />
      <SMSMarketingConsent isChecked={smsMarketing.value} onCheckChange={smsMarketing.onChange} />
    </ConfirmationForm>
  );
}
