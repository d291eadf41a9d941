import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import { z } from 'zod';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { emailRule } from '../../../utils/emailRule';

const credentials = z.object({ email: emailRule(), password: z.string().min(1, 'yupErrors.required') });

/** What is typed into the log-in's form. It outlives a look at the other steps; another screen may name the address to log in with. */
export function useCredentials(knownEmail?: string) {
  const { hardwareAuthState } = useHardwareAuthContext();
  const form = useForm({ defaultValues: { email: hardwareAuthState.email ?? '', password: '' }, resolver: zodResolver(credentials) });

  const begin = useEffectEvent((email: string) => form.reset({ email, password: '' }));
  useEffect(() => {
    if (knownEmail) begin(knownEmail);
  }, [knownEmail]);
  return form;
}

export type Credentials = ReturnType<typeof useCredentials>;
