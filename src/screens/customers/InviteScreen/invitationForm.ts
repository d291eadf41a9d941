import { z } from 'zod';
import { emailRule } from '../../../utils/emailRule';
import { emptyCustomerPhone, isPossibleNumber, type TypedPhone, typedPhoneShape } from '../../../utils/phone';
import type { Channel } from './channels';

const phone = z.custom<TypedPhone>();
const requiredPhone = phone
  .refine(({ digits }) => digits !== '', 'inviteScreen.errors.clientPhoneRequired')
  .refine(isPossibleNumber, 'errors.addValidPhoneNumber');

/** Only validates the contact that the channel uses. The messages are translation keys. */
export const invitationRules = ({ type, maxMessageLength }: Channel) =>
  z.object({
    customerName: z.string().trim().min(1, 'inviteScreen.errors.clientNameRequired'),
    customerEmail: type === 'email' ? z.string().min(1, 'inviteScreen.errors.clientEmailRequired').pipe(emailRule()) : z.string(),
    customerPhoneNumber: type === 'email' ? phone : requiredPhone,
    /** Ids of the cleaner's roles, in the order in which they were chosen. */
    projectTypes: z.array(z.number()).min(1, 'myCustomersScreen.errorsSelectRole'),
    // Needs no message, because the counter below the field shows the problem.
    customerMessage: z.string().max(maxMessageLength, { error: () => '' }),
  });

export type InvitationForm = z.infer<ReturnType<typeof invitationRules>>;

/** Draft on the device, which may be invalid. */
export const invitationDraft = z.object({
  tab: z.number(),
  customerName: z.string(),
  customerEmail: z.string(),
  customerPhoneNumber: typedPhoneShape,
  projectTypes: z.array(z.number()),
  customerMessage: z.string(),
});

const CLEANING_ID = 1;

export const emptyInvitation = (ownNumber: string, customerMessage: string): InvitationForm => ({
  customerName: '',
  customerEmail: '',
  customerPhoneNumber: emptyCustomerPhone(ownNumber),
  projectTypes: [CLEANING_ID],
  customerMessage,
});
