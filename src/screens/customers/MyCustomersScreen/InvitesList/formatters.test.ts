import { t } from '../../../../utils/translation';
import { formatDisplayedRoles, formattedInviteToken, formattedPhoneNumber } from './formatters';

test.each([
  [formattedInviteToken('123456'), '123-456'],
  [formattedInviteToken('1234567890'), '123-45678'],
  [formattedPhoneNumber('+13055550142'), '+1  3055550142'],
  [formattedPhoneNumber('extension 4'), 'extension 4'],
  [formattedPhoneNumber(null), ''],
  [formatDisplayedRoles([], t), ''],
  [formatDisplayedRoles(['Cleaning'], t), 'Cleaning'],
  [formatDisplayedRoles(['Cleaning', 'Inspection', 'Maintenance'], t), 'Cleaning, Inspection and Maintenance'],
])('shows %s', (shown, expected) => expect(shown).toBe(expected));
