import type { VerifiedInvitation } from '../../../services/contractor';
import { signUpRules, startValues } from './signUpForm';

const good = { firstName: ' Łukasz ', lastName: "D’Ávila-O'Neill", email: ' peña&sons@example.com ', password: '  eight888 ', agree: true };

test('the sent values are trimmed', () => {
  expect(signUpRules.parse(good)).toEqual({ ...good, firstName: 'Łukasz', email: 'peña&sons@example.com', password: 'eight888' });
});

test.each([
  ['firstName', '', 'yupErrors.required'],
  ['lastName', '  ', 'yupErrors.required'],
  ['lastName', 'Lopes!', 'errors.notNumbersorSpecial'],
  ['lastName', 'Lopes 2', 'errors.notNumbersorSpecial'],
  ['email', '', 'yupErrors.required'],
  ['email', 'ana@example', 'yupErrors.email'],
  ['password', '  sixsix', 'Invalid input'],
  ['agree', false, 'yupErrors.agreeToThePrivacyPolicy'],
])('%s "%s" shows "%s"', (field, value, message) => {
  const issues = signUpRules.safeParse({ ...good, [field]: value }).error?.issues;
  expect(issues?.[0]).toMatchObject({ path: [field], message });
});

test('an invited name is split after its first word', () => {
  const invitation = { name: 'Rosa Maria Diaz Lopes', email: 'rosa@example.com' } as VerifiedInvitation;
  expect(startValues(invitation)).toMatchObject({ firstName: 'Rosa', lastName: 'Maria Diaz Lopes', email: 'rosa@example.com' });
});
