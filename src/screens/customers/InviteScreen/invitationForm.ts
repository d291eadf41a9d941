import { z } from 'zod';
import { emailRule } from '../../../utils/emailRule';
import { isPossibleNumber, type TypedPhone, typedPhone, typedPhoneShape } from '../../../utils/phone';
import type { Channel } from './channels';

const phone = z.custom<TypedPhone>();
const countingPhone = phone
  .refine(({ digits }) => digits !== '', 'inviteScreen.errors.clientPhoneRequired')
  .refine(isPossibleNumber, 'errors.addValidPhoneNumber');

/** Only the channel's own contact counts. The messages are keys of texts. */
export const invitationRules = ({ type, maxMessageLength }: Channel) =>
  z.object({
    customerName: z.string().min(1, 'inviteScreen.errors.clientNameRequired'),
    customerEmail: type === 'email' ? z.string().min(1, 'inviteScreen.errors.clientEmailRequired').pipe(emailRule()) : z.string(),
    customerPhoneNumber: type === 'email' ? phone : countingPhone,
    /** The ids of what the cleaner will do, in the order in which they were chosen. */
    projectTypes: z.array(z.number()).min(1, 'myCustomersScreen.errorsSelectRole'),
    // The counter beneath the field tells what is wrong.
    customerMessage: z.string().max(maxMessageLength, { error: () => '' }),
  });

export type InvitationForm = z.infer<ReturnType<typeof invitationRules>>;

/** What was typed, right or not, and in which tab. */
export const invitationDraft = z.object({
  tab: z.number(),
  customerName: z.string(),
  customerEmail: z.string(),
  customerPhoneNumber: typedPhoneShape,
  projectTypes: z.array(z.number()),
  customerMessage: z.string(),
});

const CLEANING_ID = 1;

/** The customer most likely lives in the cleaner's country. */
export const emptyInvitation = (ownNumber: string, customerMessage: string): InvitationForm => ({
  customerName: '',
  customerEmail: '',
  customerPhoneNumber: { ...typedPhone(ownNumber), digits: '' },
  projectTypes: [CLEANING_ID],
  customerMessage,
});
