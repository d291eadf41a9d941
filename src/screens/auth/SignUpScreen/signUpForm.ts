import { z } from 'zod';
import type { VerifiedInvitation } from '../../../services/contractor';
import { emailRule } from '../../../utils/emailRule';
import { isPasswordValid } from '../../../utils/password';

export const RegexUtils = {
  regexDataForNameAndLastName: () => ({ regex: /^[\p{L}\p{M}'`’ -]+$/u, message: 'errors.notNumbersorSpecial' }),
};

const { regex, message } = RegexUtils.regexDataForNameAndLastName();
const nameRule = z.string().trim().min(1, 'yupErrors.required').regex(regex, message);

export const signUpRules = z.object({
  firstName: nameRule,
  lastName: nameRule,
  email: emailRule(),
  // Needs no message, because the list below the field shows the unmet requirements.
  password: z.string().trim().refine(isPasswordValid),
  agree: z.boolean().refine(Boolean, 'yupErrors.agreeToThePrivacyPolicy'),
});

export type SignUpValues = z.infer<typeof signUpRules>;

const emptyForm: SignUpValues = { firstName: '', lastName: '', email: '', password: '', agree: false };

/** Returns the initial values, with the name and e-mail address of an invitation. */
export function startValues(invitation: VerifiedInvitation | null): SignUpValues {
  if (!invitation?.name) return emptyForm;
  const [firstName = '', ...others] = invitation.name.split(' ');
  return { ...emptyForm, firstName, lastName: others.join(' '), email: invitation.email ?? '' };
}
