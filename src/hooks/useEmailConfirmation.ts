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

/** The form with the address to which the confirmation e-mail goes: the stored one, unless the cleaner changes it. */
export function useEmailConfirmation(onSent: () => void, isVisible = true) {
  const storedEmail = useAppSelector((state) => state.contractor.email);
  const [sentTo, setSentTo] = useState<string>();
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(rules),
    // It follows a change in the account's settings.
    values: { email: storedEmail },
    mode: 'onTouched',
  });
  // Of a failure the cleaner has read already, and can send again.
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
