/*
 * Tests the login screen with its real providers, store and navigation, while the server, storage,
 * biometrics and network are mocks. Each test calls openLogin with the values stored on the phone,
 * acts through settled or press, and then checks the visible text, the route or the calls to the
 * mocks. The AuthLoader route renders nothing, because the tests only need to know whether it was
 * opened.
 */
import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider as StoreProvider } from 'react-redux';
import { backButton } from '../../../platform/backButton';
import { HardwareAuthProvider } from '../../../providers/HardwareAuthProvider';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { createStore } from '../../../reducers/store';
import { isReadyRef, navigationRef } from '../../../utils/navigation';
import { wait } from '../../../utils/timing';
import { Login, type LoginParams } from '.';

jest.mock('../../../services/analytics', () => ({ track: jest.fn() }));
// Jest moves these mock calls above the imports, so the screen gets the mocks when it loads. A
// log-in returns undefined until a test sets a result.
jest.mock('../../../services/auth', () => ({ logInWithPassword: jest.fn(), fetchMinimumAppVersion: async () => 1 }));
jest.mock('../../../services/signUp', () => ({ verifyCode: jest.fn(async () => ({ id: 61 })) }));
jest.mock('../../../platform/permissions', () => ({}));
// Returns an unsubscribe function, as the screen's cleanup needs one. The mock also records the
// listener, so a test can report a network change itself.
jest.mock('../../../platform/network', () => ({ onNetworkChange: jest.fn(() => () => {}) }));
jest.mock('../../../platform/secureStorage', () => ({ secureStorage: { getItem: jest.fn() } }));
jest.mock('../../../platform/biometrics', () => ({
  biometrics: { isEnrolled: async () => true, methods: async () => ['fingerprint'], authenticate: jest.fn() },
}));
/**
 * These are the same objects that the screen imports, so a result set here reaches the code under
 * test.
 */
const { logInWithPassword } = jest.requireMock('../../../services/auth');
const { onNetworkChange } = jest.requireMock('../../../platform/network');
const { verifyCode } = jest.requireMock('../../../services/signUp');
const { secureStorage } = jest.requireMock('../../../platform/secureStorage');
const { biometrics } = jest.requireMock('../../../platform/biometrics');

const Stack = createStackNavigator();

/** Opens the screen on a phone that has stored these values of the last account. */
async function openLogin(stored: Record<string, string>, params?: LoginParams) {
  // A key that isn't in stored gives null, so an empty object acts as a new phone.
  secureStorage.getItem.mockImplementation(async (key: string) => stored[key] ?? null);
  const store = createStore();
  render(
    <StoreProvider store={store}>
      <SnackbarProvider>
        <HardwareAuthProvider>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator>
              <Stack.Screen name="LoginScreen" component={Login} initialParams={params} />
              <Stack.Screen name="AuthLoader">{() => null}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </HardwareAuthProvider>
      </SnackbarProvider>
    </StoreProvider>,
  );
  // Lets the mocked storage and biometrics answer, so that the first step is visible before a test
  // continues.
  await act(async () => {});
  return store;
}

const account = { email: 'ana@example.com', password: 'secret', name: 'Ana Costa', picture: 'false', hwAuthEnabled: 'true' };
/**
 * Runs the event and lets the promises and renders that follow it settle. The event's own result
 * isn't returned, so a log-in that never resolves can't block the test.
 */
const settled = (event: () => void) =>
  act(async () => {
    event();
  });
const press = (id: string) => settled(() => fireEvent.press(screen.getByTestId(id)));
/**
 * The spy still calls the real onPress and records the handler passed to it. Pressing Back means
 * calling the handler that was registered last.
 */
const followBack = jest.spyOn(backButton, 'onPress');
const pressBack = () => settled(() => followBack.mock.lastCall?.[0]());

// Clears the recorded calls, which the counts below rely on, but keeps a result that an earlier
// test has set. A test that depends on the result must set its own.
beforeEach(() => logInWithPassword.mockClear());

test.each([
  ['a stored account opens the biometric log-in', account, 'Ana Costa'],
  ['a missing password opens the form', { ...account, password: '' }, 'New to Zelmo?'],
  ['disabled biometrics open the form', { ...account, hwAuthEnabled: 'false' }, 'New to Zelmo?'],
  ['a new phone opens the languages', {}, 'Select your language'],
])('%s', async (_, stored, text) => {
  await openLogin(stored);
  screen.getByText(text);
});

// Before the lockout, "Sign In" leads back to the biometric step, which the first round trip needs
// to find its button. After the lockout, the same presses must end at the form, with the stored
// address filled in.
test('"Sign In" opens the form after a biometric lockout', async () => {
  await openLogin(account);
  await press('button-get-started');
  await press('button-sign-in');
  biometrics.authenticate.mockResolvedValue({ success: false, error: 'lockout' });
  await settled(() => fireEvent.press(screen.getByText('Log in with Fingerprint')));
  await press('button-get-started');
  await press('button-sign-in');
  expect(screen.getByTestId('login-email-input')).toHaveProp('value', 'ana@example.com');
});

// The way back is passed as a function, because it can run only after the screen is open and the
// step has changed.
test.each([
  ['"Sign In"', () => press('button-sign-in')],
  ['Back', pressBack],
])('switching to another step and returning with %s keeps the input', async (_, comeBack) => {
  await openLogin({ ...account, password: '' });
  await settled(() => fireEvent.changeText(screen.getByTestId('login-password-input'), 'secret'));
  await press('button-get-started');
  await comeBack();
  expect(screen.getByTestId('login-password-input')).toHaveDisplayValue('secret');
});

test.each([
  ['ana@example.com', 'AuthLoader'],
  ['tom@example.com', 'LoginScreen'],
])('after a reconnect, only the stored account logs in automatically (typed: %s)', async (email, shown) => {
  // The container here has no onReady handler, so the test sets the flag itself. Nothing in these
  // tests sets it back.
  isReadyRef.current = true;
  await openLogin({ ...account, password: '' }, { cutOff: {} });
  fireEvent.changeText(screen.getByTestId('login-email-input'), email);
  // Read after the typing, so that it is the latest listener if the screen has subscribed again.
  const [hearOf] = onNetworkChange.mock.lastCall;
  await settled(() => hearOf('online'));
  expect(navigationRef.getCurrentRoute()?.name).toBe(shown);
});

test('a double press on the biometric log-in sends one request', async () => {
  // A promise that never resolves keeps the log-in in flight, so the second press arrives during
  // the first request.
  logInWithPassword.mockReturnValue(new Promise(() => {}));
  biometrics.authenticate.mockResolvedValue({ success: true });
  await openLogin(account);
  // Found once and used twice, because a spinner replaces the label while loading and a second
  // search by name would fail.
  const button = screen.getByRole('button', { name: 'Log in with Fingerprint' });
  await settled(() => fireEvent.press(button));
  await settled(() => fireEvent.press(button));
  expect(logInWithPassword).toHaveBeenCalledTimes(1);
});

test.each([
  ['', 'secret', 'The field above is required'],
  ['ana@', 'secret', 'Please, enter a valid email'],
  ['ana@example.com', '', 'The field above is required'],
])('the form sends nothing for "%s" and "%s"', async (email, password, message) => {
  await openLogin({ email: 'somebody@example.com' });
  fireEvent.changeText(screen.getByTestId('login-email-input'), email);
  fireEvent.changeText(screen.getByTestId('login-password-input'), password);
  await settled(() => fireEvent(screen.getByTestId('login-password-input'), 'submitEditing'));
  // Fails if the text is missing or appears twice, so exactly one field may show the message.
  screen.getByText(message);
  expect(logInWithPassword).not.toHaveBeenCalled();
});

test('a log-in trims the e-mail address and disables the form', async () => {
  logInWithPassword.mockReturnValue(new Promise(() => {}));
  // The stored address ends with a space that must not reach the server. The password below starts
  // with one that must, because it can be part of the password.
  await openLogin({ email: 'ana@example.com ' });
  fireEvent.changeText(screen.getByTestId('login-password-input'), ' secret');
  await press('login-button');
  expect(screen.getByTestId('login-button')).toBeDisabled();
  expect(screen.getByTestId('login-email-input')).toHaveProp('editable', false);
  expect(logInWithPassword).toHaveBeenCalledWith('ana@example.com', ' secret', false);
});

test('the return key sends nothing while a log-in is in flight', async () => {
  logInWithPassword.mockReturnValue(new Promise(() => {}));
  await openLogin({ email: 'ana@example.com' });
  const password = screen.getByTestId('login-password-input');
  await settled(() => fireEvent.changeText(password, 'secret'));
  // In a browser, a disabled field still receives the key.
  const { onSubmitEditing } = password.props;
  await settled(onSubmitEditing);
  // The props are read again because submit keeps the loading value of its render. The handler
  // saved above was made before the log-in started, so calling it twice would bypass the form's
  // own check.
  await settled(() => screen.getByTestId('login-password-input').props.onSubmitEditing());
  expect(logInWithPassword).toHaveBeenCalledTimes(1);
});

test('an invitation link works again after the cleaner returns from the sign-up', async () => {
  await openLogin({});
  // The login screen is already open, so this gives it new params instead of adding a second one.
  // The wait of 1100 ms is longer than the one-second delay before the sign-up opens, after which
  // the code input gets a new key and can take the same code again.
  const tapLink = () =>
    act(async () => {
      navigationRef.dispatch(CommonActions.navigate('LoginScreen', { initialState: 'INVITATION_CODE', inviteCode: '246810' }));
      // Wait until the sign-up opens.
      await wait(1100);
    });
  await tapLink();
  // Only logInWithPassword is cleared between tests, so this count includes earlier ones. No test
  // above submits a code.
  expect(verifyCode).toHaveBeenCalledTimes(1);
  await tapLink();
  expect(verifyCode).toHaveBeenCalledTimes(2);

  // On the way back, the sign-up must not open again.
  await press('button-create-new-account');
  await pressBack();
  screen.getByTestId('button-create-new-account');
  expect(verifyCode).toHaveBeenCalledTimes(2);
});

test("a late response to an invitation code doesn't affect a sign-up without a code", async () => {
  let accept = (_: object) => {};
  // Applies to one call only. Keeping the resolver lets the test answer after the cleaner has
  // moved on to the sign-up without a code.
  verifyCode.mockReturnValueOnce(new Promise((resolve) => (accept = resolve)));
  const store = await openLogin({ email: 'ana@example.com' });
  await press('button-get-started');
  await settled(() => fireEvent.changeText(screen.getByTestId('input-code-number'), '246810'));
  await press('button-create-new-account');
  await settled(() => accept({ id: 61 }));
  expect(store.getState().contractor.verifyCodeData).toBeNull();
});
