import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useEffectEvent } from 'react';
import { type Resolver, useForm } from 'react-hook-form';
import { z } from 'zod';
import { useHardwareAuthContext } from '../../../hooks/useHardwareAuthContext';
import { emailRule } from '../../../utils/emailRule';

const emptyForm = { email: '', password: '' };

/** Creates the schema with the first validation, so that the first screen doesn't wait for the schema library. */
const check: Resolver<typeof emptyForm> = (values, ...rest) =>
  zodResolver(z.object({ email: emailRule(), password: z.string().min(1, 'yupErrors.required') }))(values, ...rest);

/** Keeps the values of the login form while other steps are shown. A new `knownEmail` resets the form to that address. */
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
