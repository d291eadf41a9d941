import { zodResolver } from '@hookform/resolvers/zod';
import { isValidPhoneNumber } from 'libphonenumber-js';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';
import { sendPhoneConfirmation } from '../../../services/contactConfirmation';
import { acceptTermsOfService } from '../../../services/legal';
import { internationalNumber, phoneFieldValue, type TypedPhone } from '../../../utils/phone';
import { readRequestError } from '../../../utils/requestError';
import { showSnackbar } from '../../../utils/snackbar';

const rules = z.object({
  phone: z
    .custom<TypedPhone>()
    .refine((phone) => isValidPhoneNumber(internationalNumber(phone)), 'emailAndPhoneConfirmationFlow.pleaseValidPhone'),
  smsMarketing: z.boolean(),
});

type PhoneForm = {
  storedNumber: string;
  onSent: (number: string, smsMarketing: boolean) => void;
  close: () => void;
};

/** Form for the phone number to confirm. Sends a code to that number. */
export function usePhoneForm({ storedNumber, onSent, close }: PhoneForm) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { control, handleSubmit, setError, formState } = useForm({
    resolver: zodResolver(rules),
    // The values follow changes in the account settings.
    values: { phone: phoneFieldValue(storedNumber), smsMarketing: false },
    mode: 'onChange',
  });

  const explain = (error: unknown) => {
    const failure = readRequestError(error);
    if (!failure) throw error;
    const { status, message } = failure;
    if (status === 400) return setError('phone', { message: 'emailAndPhoneConfirmationFlow.phoneAlreadyInUse' });
    if (status === 429) {
      if (!message) return;
      // The server won't send another code today.
      close();
    }
    showSnackbar({ message: message ?? t('generalError'), type: 'error' });
  };

  const confirmPhone = handleSubmit(async ({ phone, smsMarketing }) => {
    const number = internationalNumber(phone);
    try {
      await sendPhoneConfirmation(number);
    } catch (error) {
      return explain(error);
    }
    // With `dispatch`, nothing is sent if another cleaner has logged in.
    await dispatch(() => acceptTermsOfService(smsMarketing));
    onSent(number, smsMarketing);
  });

  return { control, isDirty: formState.isDirty, isSending: formState.isSubmitting, confirmPhone };
}
