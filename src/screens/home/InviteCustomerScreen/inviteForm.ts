import { zodResolver } from '@hookform/resolvers/zod';
import type { Resolver } from 'react-hook-form';
import { z } from 'zod';
import { emailRule } from '../../../utils/emailRule';
import { emptyCustomerPhone, isPossibleNumber, type TypedPhone, typedPhoneShape } from '../../../utils/phone';

const phone = z.custom<TypedPhone>();
const requiredPhone = phone
  .refine(({ digits }) => digits !== '', 'yupErrors.required')
  .refine(isPossibleNumber, 'errors.addValidPhoneNumber');

/** Only validates the contact for the chosen method. The messages are translation keys. */
const rulesFor = (method: 'sms' | 'email') =>
  z.object({
    invite_method: z.enum(['sms', 'email']),
    name: z.string().trim().min(1, 'inviteScreen.errors.clientNameRequired'),
    phone: method === 'sms' ? requiredPhone : phone,
    email: method === 'email' ? emailRule() : z.string(),
    custom_message: z.string().min(1, 'yupErrors.required'),
  });

export type InviteForm = z.infer<ReturnType<typeof rulesFor>>;

/** Draft on the device, which may be invalid. */
export const inviteDraft = z.object({
  invite_method: z.enum(['sms', 'email']),
  name: z.string(),
  phone: typedPhoneShape,
  email: z.string(),
  custom_message: z.string(),
});

export const inviteResolver: Resolver<InviteForm> = (values, ...rest) => zodResolver(rulesFor(values.invite_method))(values, ...rest);

export const emptyInvite = (ownNumber: string, custom_message: string): InviteForm => ({
  invite_method: 'sms',
  name: '',
  email: '',
  phone: emptyCustomerPhone(ownNumber),
  custom_message,
});
