import { z } from 'zod';
import type { ReferenceEntry } from '../../../../services/application';
import { isEmail } from '../../../../utils/emailRule';
import { emptyCustomerPhone, isPossibleNumber, nationalDigits, typedPhoneShape } from '../../../../utils/phone';
import { referencesTestIds } from './testIds';

/** A former customer. The form keeps both the phone number and the e-mail address, but only the one chosen in `way` is used. */
const reference = z.object({
  way: z.enum(['sms', 'email']),
  contactName: z.string(),
  phone: typedPhoneShape,
  customerEmail: z.string(),
  reviewText: z.string(),
});

export type Reference = z.infer<typeof reference>;

export const referencesForm = z.object({ references: z.array(reference) });

export type ReferencesForm = z.infer<typeof referencesForm>;

export const emptyReference = (ownNumber: string, reviewText: string): Reference => ({
  way: 'sms',
  contactName: '',
  phone: emptyCustomerPhone(ownNumber),
  customerEmail: '',
  reviewText,
});

const contactOf = ({ way, phone, customerEmail }: Reference) => (way === 'email' ? customerEmail.trim() : phone.digits);

const required = 'yupErrors.required';

/** The first reference is required; any other is either complete or empty. The messages are translation keys. */
export const referencesRules = z.custom<ReferencesForm>().superRefine(({ references }, { addIssue }) => {
  references.forEach((reference, i) => {
    const refuse = (field: keyof Reference, message: string) => addIssue({ code: 'custom', path: ['references', i, field], message });
    const contactField = reference.way === 'email' ? 'customerEmail' : 'phone';
    const name = reference.contactName.trim();
    const contact = contactOf(reference);
    const isWanted = i === 0 || name || contact;
    if (isWanted && !name) refuse('contactName', required);
    if (isWanted && !contact) refuse(contactField, required);
    if (contact && reference.way === 'email' && !isEmail(contact)) refuse(contactField, 'yupErrors.email');
    if (contact && reference.way === 'sms' && !isPossibleNumber(reference.phone)) refuse(contactField, 'errors.addValidPhoneNumber');
  });
});

/** Returns the completed references by their position in the form, as the server expects them. */
export const entriesOf = (references: readonly Reference[]): Record<string, ReferenceEntry> =>
  Object.fromEntries(references.flatMap((reference, i) => (contactOf(reference) ? [[String(i), entryOf(reference)]] : [])));

function entryOf(reference: Reference): ReferenceEntry {
  const { way, contactName, phone, reviewText } = reference;
  const isEmail = way === 'email';
  const customerEmail = isEmail ? contactOf(reference) : '';
  const customerPhoneNumber = isEmail ? '' : `+${phone.callingCode} ${nationalDigits(phone)}`;
  return {
    contactName: contactName.trim(),
    contactInformation: customerEmail || customerPhoneNumber,
    contactType: isEmail ? 'email' : 'phone',
    customerEmail,
    customerPhoneNumber,
    reviewText,
    type: wayOptions[way],
    ddd: { countryCode: phone.country, countryCallingCode: [phone.callingCode] },
  };
}

/** The labels are translation keys. */
export const wayOptions = {
  sms: { label: 'sms', value: 'sms', testId: referencesTestIds.REFERENCES_STEP_PHONE_CONTACT },
  email: { label: 'email', value: 'email', testId: referencesTestIds.REFERENCES_STEP_EMAIL_CONTACT },
} as const;
