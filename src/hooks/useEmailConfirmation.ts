import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { z } from 'zod';
import { useAppSelector } from '../reducers/store';
import { sendEmailConfirmation } from '../services/contactConfirmation';
import { emailRule } from '../utils/emailRule';
import { logError } from '../utils/logError';
import { useUnsavedChangesGuard } from './useUnsavedChangesGuard';

const rules = z.object({ email: emailRule('emailAndPhoneConfirmationFlow.pleaseValidEmail') });

/** Form for the address that the confirmation e-mail is sent to. It starts with the stored address. */
export function useEmailConfirmation(onSent: () => void, isVisible = true) {
  const storedEmail = useAppSelector((state) => state.contractor.email);
  const [sentTo, setSentTo] = useState<string>();
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(rules),
    // Unlike `defaultValues`, this follows a change in the account settings.
    values: { email: storedEmail },
    mode: 'onTouched',
  });
  // After a failure, the cleaner has already seen the error and can send again.
  const confirmEmail = handleSubmit(({ email }) =>
    sendEmailConfirmation(email).then(() => {
      setSentTo(email);
      onSent();
    }, logError),
  );

  const typed = useWatch({ control, name: 'email' });
  useUnsavedChangesGuard(isVisible && typed !== storedEmail && typed !== sentTo, 'keepsNothing');

  return { storedEmail, control, isSending: formState.isSubmitting, confirmEmail };
}
