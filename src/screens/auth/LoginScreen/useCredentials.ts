import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent } from 'react';
import { type Resolver, useForm } from 'react-hook-form';
import { z } from 'zod';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { emailRule } from '../../../utils/emailRule';

const emptyForm = { email: '', password: '' };

/** Begins with the first check: the first screen doesn't wait for the schema library. */
const check: Resolver<typeof emptyForm> = (values, ...rest) =>
  zodResolver(z.object({ email: emailRule(), password: z.string().min(1, 'yupErrors.required') }))(values, ...rest);

/** What is typed into the log-in's form. It outlives a look at the other steps; another screen may name the address to log in with. */
export function useCredentials(knownEmail?: string) {
  const { hardwareAuthState } = useHardwareAuthContext();
  const form = useForm({ defaultValues: { ...emptyForm, email: hardwareAuthState.email ?? '' }, resolver: check });

  const begin = useEffectEvent((email: string) => form.reset({ ...emptyForm, email }));
  useEffect(() => {
    if (knownEmail) begin(knownEmail);
  }, [knownEmail]);
  return form;
}

export type Credentials = ReturnType<typeof useCredentials>;
