import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AdminSessionContext } from '../../../hooks/useAdminSession';
import { HardwareAuthContext, type HardwareAuthState, initialHardwareAuthState } from '../../../hooks/useHardwareAuthContext';
import { answerRequests } from '../../../services/answerRequests';
import { HardwareAuthHelper } from '../../../utils/hardwareAuth';
import { registerSnackbar } from '../../../utils/snackbar';
import { setCurrentLocale } from '../../../utils/translation';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';
import { useLogin } from './useLogin';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }), useIsFocused: () => true }));
jest.mock('../../../platform/device', () => ({ device: { id: async () => 'device-1' } }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
const { navigate } = jest.requireMock('../../../utils/navigation');
const openSnackbar = jest.fn();
registerSnackbar(openSnackbar);
beforeEach(() => jest.clearAllMocks());

const stored = { enrolled: true, enabled: true, email: 'ana@example.com', password: 'secret', authTypeName: 'Face Recognition' };

function openLogin({ isAdmin = false, ...state }: Partial<HardwareAuthState> & { isAdmin?: boolean } = {}) {
  const admin = { authState: { adminSession: isAdmin, adminId: 501 }, setAdminSession: jest.fn(), setAdminId: jest.fn() };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <>
      <AdminSessionContext.Provider value={admin}>
        <HardwareAuthContext.Provider value={{ hardwareAuthState: { ...initialHardwareAuthState, ...state } } as never}>
          {children}
        </HardwareAuthContext.Provider>
      </AdminSessionContext.Provider>
    </>
  );
  return renderHook(useLogin, { wrapper }).result;
}

const token = 'POST /oauth/token';
const adminToken = 'POST /api/3.0/oauth/admin';
const updateTokens = 'POST /api/1.0/contractors/update-tokens';

test.each([
  ['the language on a new phone', {}, 'LANGUAGE_SELECTION', 'FORM'],
  ['the form for a known account', { email: 'ana@example.com' }, 'SIGN_IN', 'FORM'],
  ['the form if biometrics are disabled', { ...stored, enabled: false }, 'SIGN_IN', 'FORM'],
  ['the biometric log-in if it is on', stored, 'HARDWARE', 'HARDWARE'],
])('the first step is %s', (_, state, loginState, signInState) => {
  expect(openLogin(state).current).toMatchObject({ loginState, signInState });
});

test.each([
  ['at the top of', { access_token: 'abc' }],
  ['nested in', { data: { access_token: 'abc' } }],
])("a token %s the response logs in, even if the device can't be registered", async (_, data) => {
  jest.spyOn(console, 'error').mockImplementation();
  const asked = answerRequests({ [token]: { data }, [updateTokens]: 'no connection' });
  const login = openLogin();
  await act(() => login.current.handleLoginSubmit('ana@example.com', 'secret'));
  expect(navigate).toHaveBeenCalledWith('AuthLoader', { accessToken: 'Bearer abc', localeId: null, password: 'secret' });
  expect(asked.map(({ request }) => request)).toEqual([token, updateTokens]);
  expect(asked[1]?.config.errorHandle).toBe(false);
  expect(openSnackbar).not.toHaveBeenCalled();
});

test.each([
  ['without it after a refusal', { status: 401 }, 'secret'],
  ['after a lost response', 'no connection', ' secret'],
] as const)('a password with a space is sent again %s', async (_, answer, password) => {
  const asked = answerRequests({ [token]: answer });
  const login = openLogin();
  await act(() => login.current.handleLoginSubmit('ana@example.com', ' secret'));
  expect(asked.map(({ body }) => (body as { password: string }).password)).toEqual([' secret', password]);
  expect(asked.map(({ config }) => config.errorHandle)).toEqual([false, true]);
});

test('an unfinished log-out is sent to the server before the next cleaner logs in', async () => {
  await unfinishedLogout.remember({ email: 'eva@example.com', deviceId: 'device-0' });
  const session = 'POST /api/1.0/contractors/session-login?appType=cleaner';
  const asked = answerRequests({ [session]: { data: { token: 'eva' } }, [token]: { data: { access_token: 'abc' } } });
  const login = openLogin();
  await act(() => login.current.handleLoginSubmit('ana@example.com', 'secret'));
  expect(asked.map(({ request }) => request)).toEqual([session, 'POST /api/1.0/contractors/forget-tokens', token, updateTokens]);
  expect(asked[0]?.body).toMatchObject({ device_token: 'device-0', credential_value: 'eva@example.com' });
  expect(asked[1]?.config.headers.Authorization).toBe('Bearer eva');
});

test.each([
  ['passed on', false, 4],
  ["not passed on for an administrator, because it would become the cleaner's", true, null],
])('the selected language is %s', async (_, isAdmin, localeId) => {
  setCurrentLocale('es');
  answerRequests({ [isAdmin ? adminToken : token]: { data: { access_token: 'abc' } } });
  const login = openLogin({ isAdmin });
  act(() => login.current.setSelectedLocaleDidChange(true));
  await act(() => login.current.handleLoginSubmit('ana@example.com', 'secret'));
  expect(navigate).toHaveBeenCalledWith('AuthLoader', expect.objectContaining({ localeId }));
});

test("an administrator's log-in doesn't register the device", async () => {
  const asked = answerRequests({ [adminToken]: { data: { access_token: 'abc' } } });
  const login = openLogin({ isAdmin: true });
  await act(() => login.current.handleLoginSubmit('ana@example.com', 'secret'));
  expect(asked.map(({ request }) => request)).toEqual([adminToken]);
});

test.each([
  ['a refusal shows', { status: 401 }, [[{ message: 'Wrong Credentials', type: 'error' }]]],
  ["too many attempts don't show", { status: 429 }, []],
  ["a server error doesn't show", { status: 500 }, []],
  ["a lost connection doesn't show", 'no connection', []],
] as const)('%s "Wrong Credentials"', async (_, answer, messages) => {
  answerRequests({ [token]: answer });
  const login = openLogin();
  await act(() => login.current.handleLoginSubmit('ana@example.com', 'wrong'));
  expect(openSnackbar.mock.calls).toEqual(messages);
  expect(navigate).not.toHaveBeenCalled();
  expect(login.current.loading).toBe(false);
});

test.each([
  ['user_cancel', 'HARDWARE'],
  ['lockout', 'SIGN_IN'],
  ['not_enrolled', 'SIGN_IN'],
])('a failed biometric log-in opens the form unless cancelled: %s', async (error, loginState) => {
  jest.spyOn(HardwareAuthHelper, 'authenticate').mockResolvedValue({ success: false, error });
  const login = openLogin(stored);
  await act(() => login.current.handleAuthenticateWithHardware());
  expect(login.current.loginState).toBe(loginState);
});

test('a biometric log-in uses the stored credentials', async () => {
  jest.spyOn(HardwareAuthHelper, 'authenticate').mockResolvedValue({ success: true });
  const asked = answerRequests({ [token]: { data: { access_token: 'abc' } } });
  const login = openLogin(stored);
  await act(() => login.current.handleAuthenticateWithHardware());
  expect(asked[0]?.body).toMatchObject({ username: 'ana@example.com', password: 'secret' });
});
