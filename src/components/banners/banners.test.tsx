import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { setCurrentLocale } from '../../utils/translation';
import { RenameAnnouncementBanner, TooManyAttemptsWarning } from '.';

jest.mock('../../services/magicLinks', () => ({ redirectToLink: jest.fn(async () => {}) }));
const { redirectToLink } = jest.requireMock('../../services/magicLinks');

test.each([
  ['password-free-sign-in', /sign in with password-free/],
  ['recover-password', /recover your account/],
] as const)('the warning for "%s" closes before the support page has opened', (type, text) => {
  const close = jest.fn();
  render(<TooManyAttemptsWarning type={type} close={close} />);
  screen.getByText(text);
  redirectToLink.mockReturnValueOnce(new Promise(() => {}));
  fireEvent.press(screen.getByText('Contact Customer Support'));
  expect(close).toHaveBeenCalledTimes(1);
});

test.each([
  ['xbr', '/pt-pt/bem-vindo-ao-zelmo-antes-brindlecove'],
  ['en', '/welcome-to-zelmo-formerly-brindlecove'],
])('in the language "%s", the announcement opens %s', (locale, path) => {
  render(<RenameAnnouncementBanner />);
  act(() => setCurrentLocale(locale));
  fireEvent.press(screen.getByRole('link'));
  expect(redirectToLink).toHaveBeenLastCalledWith(expect.stringMatching(`${path}$`), true);
});
