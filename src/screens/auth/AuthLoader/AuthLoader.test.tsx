import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type AxiosAdapter, AxiosError } from 'axios';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { UIWrapper } from '../../../components/UIWrapper';
import { AdminSessionContext } from '../../../hooks/useAdminSession';
import { ChatContext, notConnected } from '../../../hooks/useChat';
import { HardwareAuthContext, initialHardwareAuthState } from '../../../hooks/useHardwareAuthContext';
import { NotificationContext } from '../../../hooks/useParsedNotification';
import { startAnalytics } from '../../../platform/analytics';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { updateAccountDeleted, updateIsLoggedIn } from '../../../reducers/navigation';
import { newNotification, setNavigateActionAfterLogin } from '../../../reducers/notification';
import { type AppStore, createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { http } from '../../../services/http';
import { isReadyRef, navigate, navigationRef } from '../../../utils/navigation';
import { unfinishedLogout } from '../../../utils/unfinishedLogout';
import { unsavedForms } from '../../../utils/unsavedForm';
import { AuthLoader } from '.';
import type { AuthLoaderParams } from './steps';

jest.mock('../../../navigation/loggedStack', () => ({ loggedStack: { load: jest.fn(async () => {}) } }));
jest.mock('../../../platform/analytics', () => {
  const analytics = { track: jest.fn(), identify: jest.fn() };
  return { startAnalytics: () => analytics };
});
jest.mock('../../../platform/device', () => ({
  device: { versionCode: 229, id: async () => 'device-1', renewId: jest.fn(async () => {}) },
}));
jest.mock('../../../platform/cookies', () => ({ clearCookies: jest.fn() }));
jest.mock('../../../platform/otherTabs', () => ({ otherTabs: { tellLogOut: jest.fn() } }));
jest.mock('../../../platform/secureStorage', () => ({
  secureStorage: { getItem: async (key: string) => ({ email: 'ana@example.com', hwAuthEnabled: 'true' })[key] ?? null },
}));
jest.mock('../../../platform/links', () => ({ links: { launchLink: async () => null, open: jest.fn() } }));
jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn(async () => null) }));
jest.mock('../../../platform/push', () => ({
  push: {
    isAvailable: true,
    prepareChannel: async () => {},
    permission: jest.fn(async () => 'granted').mockResolvedValueOnce('undetermined'),
    requestPermission: async () => 'granted',
    token: async () => 'ExponentPushToken[1]',
    dismissAll: jest.fn(async () => {}),
  },
}));
const { showAlert } = jest.requireMock('../../../platform/alert');
const { device } = jest.requireMock('../../../platform/device');
const { clearCookies } = jest.requireMock('../../../platform/cookies');
const { loggedStack } = jest.requireMock('../../../navigation/loggedStack');
const { otherTabs } = jest.requireMock('../../../platform/otherTabs');
const { push } = jest.requireMock('../../../platform/push');

const version = 'GET /api/3.0/contractors/minimum-app-version';
const session = 'POST /api/1.0/contractors/session-login?appType=cleaner';
const data = 'GET /api/3.0/contractors/contractor-data';
const identify = 'GET /api/3.0/segment/identify-data';
const customers = 'GET /api/3.0/contractors/customers';
const pushToken = 'POST /api/1.0/contractors/update-expo-push-token';
const forget = 'POST /api/1.0/contractors/forget-tokens';
const suspension = 'GET /api/3.0/marketplace-suspension-call-status/12';

const ana = {
  id: 7,
  user_id: 1007,
  email: 'ana@example.com',
  first_name: 'Ana',
  last_name: 'Lopes',
  image_full_url: 'ana.png',
  locale_code: 'en',
};
const answers = { [session]: { data: { token: 'token-1' } }, [data]: { data: ana } };

const hardwareAuth = {
  hardwareAuthState: initialHardwareAuthState,
  isRead: true,
  setHardwareAuthState: jest.fn(),
  mergeHardwareAuthState: jest.fn(),
  forgetOtherAccount: jest.fn(async () => false),
  forgetAccount: jest.fn(async () => {}),
  forgetPassword: jest.fn(async () => {}),
  refetchEnrolledStatus: jest.fn(async () => {}),
  clearCustomerInfo: jest.fn(),
};

const chat = { ...notConnected, disconnectUser: jest.fn(async () => {}) };
const tapped = { parsedNotification: null, setParsedNotification: jest.fn() };

const Stack = createStackNavigator();
const LoginScreen = () => <Text>login</Text>;

let store: AppStore;
type Start = { params?: AuthLoaderParams; isAdmin?: boolean; timeout?: number };

/** Opens the loader and waits until it has finished. Rejects after `timeout` milliseconds. */
async function start({ params, isAdmin = false, timeout }: Start = {}) {
  const adminSession = {
    authState: { adminSession: isAdmin, adminId: isAdmin ? 501 : null },
    setAdminSession: jest.fn(),
    setAdminId: jest.fn(),
  };
  const wasLoggedIn = store.getState().navigation.isLoggedIn;
  render(
    <Provider store={store}>
      <GenericModalProvider>
        <SnackbarProvider>
          <UIWrapper>
            <AdminSessionContext.Provider value={adminSession}>
              <HardwareAuthContext.Provider value={hardwareAuth}>
                <ChatContext.Provider value={chat}>
                  <NotificationContext.Provider value={tapped}>
                    <NavigationContainer
                      ref={navigationRef}
                      onReady={() => {
                        isReadyRef.current = true;
                      }}
                    >
                      <Stack.Navigator>
                        <Stack.Screen
                          name="AuthLoader"
                          component={AuthLoader as never}
                          initialParams={{ isLogout: wasLoggedIn, ...params }}
                        />
                        <Stack.Screen name="LoginScreen" component={LoginScreen} />
                      </Stack.Navigator>
                    </NavigationContainer>
                  </NotificationContext.Provider>
                </ChatContext.Provider>
              </HardwareAuthContext.Provider>
            </AdminSessionContext.Provider>
          </UIWrapper>
        </SnackbarProvider>
      </GenericModalProvider>
    </Provider>,
  );
  const check = () => {
    const isThrough = store.getState().navigation.isLoggedIn !== wasLoggedIn || screen.queryByText('login') || screen.queryByText('Update');
    if (!isThrough) throw new Error('still loading');
  };
  await waitFor(check, { timeout });
  await act(async () => {});
}

const requests = (asked: ReturnType<typeof answerRequests>) => asked.map(({ request }) => request);

beforeEach(async () => {
  store = createStore();
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  await unfinishedLogout.forget();
});

test('an app start logs the device in and loads all data in order', async () => {
  const asked = answerRequests({
    ...answers,
    [data]: { data: { ...ana, suspensionInfo: { is_suspended: false, suspensionId: 12 } } },
    [suspension]: { data: { data: { status: 'SCHEDULED' } } },
  });
  await start();
  expect(requests(asked)).toEqual([
    version,
    session,
    data,
    identify,
    customers,
    suspension,
    'GET /api/3.0/project-types',
    'GET /api/3.0/all-service-languages',
    'GET /api/3.0/contractor/marketplace-application',
    pushToken,
  ]);
  expect(asked[1]?.body).toEqual({ device_token: 'device-1', credential_type: 'email', credential_value: ana.email });
  expect(asked[2]?.config.headers.Authorization).toBe('Bearer token-1');
  expect(asked.at(-1)?.body).toBe('expo_push_token=ExponentPushToken%5B1%5D');
  expect(store.getState()).toMatchObject({
    navigation: { isLoggedIn: true },
    contractor: { email: ana.email },
    customers: { loadingCustomers: false },
  });
  expect(hardwareAuth.forgetOtherAccount).not.toHaveBeenCalled();
  expect(hardwareAuth.mergeHardwareAuthState).toHaveBeenCalledWith({
    email: ana.email,
    name: 'Ana Lopes',
    picture: 'ana.png',
    onboarding: null,
  });
});

test("the data for the analytics service loads together with the cleaner's record", async () => {
  const asked = answerRequests({ ...answers, [data]: 'no connection' });
  await start();
  expect(requests(asked)).toEqual([version, session, data, identify]);
});

test("a late response for the analytics service doesn't name a cleaner who has logged out", async () => {
  const { identify: tell } = startAnalytics('');
  let respond = () => {};
  const late = new Promise<void>((resolve) => {
    respond = resolve;
  });
  answerRequests({ ...answers, [identify]: { data: { data: { plan: 'free' } } } });
  const { adapter } = http.defaults;
  http.defaults.adapter = async (config) => {
    if (config.url?.endsWith('identify-data')) await late;
    return (adapter as AxiosAdapter)(config);
  };
  await start();
  screen.unmount();
  await start();
  await act(async () => respond());
  expect(tell).not.toHaveBeenCalled();
});

test("the log-in preloads the app's main script, and works even if that fails", async () => {
  loggedStack.load.mockRejectedValueOnce(new Error('Loading module failed'));
  let loads = 0;
  answerRequests({
    [data]: answers[data],
    get [session]() {
      loads = loggedStack.load.mock.calls.length;
      return answers[session];
    },
  });
  await start();
  expect(loads).toBe(1);
});

test('a log-in by password skips the session log-in and replaces the stored account', async () => {
  const asked = answerRequests({ ...answers, [data]: { data: { ...ana, last_name: null } } });
  await unfinishedLogout.remember({ email: ana.email, deviceId: 'device-0' });
  await start({ params: { accessToken: 'Bearer typed', localeId: 4, password: 'secret' } });
  expect(requests(asked).slice(0, 2)).toEqual([version, `${data}?locale_id=4`]);
  expect(hardwareAuth.forgetOtherAccount).toHaveBeenCalledWith(ana.email);
  expect(hardwareAuth.mergeHardwareAuthState).toHaveBeenCalledWith(expect.objectContaining({ name: 'Ana', password: 'secret' }));
  await expect(unfinishedLogout.exists()).resolves.toBe(false);
});

test.each([
  ['removed for another cleaner', true, false],
  ['removed for an administrator', false, true],
  ['kept for the same cleaner', false, false],
])('notifications from before the log-in are %s', async (_, isOther, isAdmin) => {
  answerRequests(answers);
  hardwareAuth.forgetOtherAccount.mockResolvedValueOnce(isOther);
  store.dispatch(newNotification({ id: 7, data: { body: 'Her job' } } as never));
  store.dispatch(setNavigateActionAfterLogin({ routeName: { screen: 'ConversationScreen' }, routeArguments: {} } as never));
  await start({ params: { accessToken: 'Bearer typed' }, isAdmin });
  const { notifications, navigateActionAfterLogin } = store.getState().notification;
  const isForgotten = isOther || isAdmin;
  expect([notifications.length, navigateActionAfterLogin === null]).toEqual(isForgotten ? [0, true] : [1, false]);
  for (const forget of [tapped.setParsedNotification, push.dismissAll, clearCookies, otherTabs.tellLogOut])
    expect(forget).toHaveBeenCalledTimes(isForgotten ? 1 : 0);
});

test("an administrator's log-in marks its requests, keeps the stored account and accepts no terms", async () => {
  const asked = answerRequests({ ...answers, [data]: { data: { ...ana, has_accepted_terms_of_service: false, phoneConfirmed: true } } });
  await start({ params: { accessToken: 'Bearer typed', password: 'secret' }, isAdmin: true });
  expect(asked.at(-1)?.config.headers['Admin-Id']).toBe('501');
  expect(hardwareAuth.forgetOtherAccount).not.toHaveBeenCalled();
  expect(hardwareAuth.mergeHardwareAuthState.mock.calls).toEqual([[{ onboarding: null }]]);
  expect(requests(asked)).not.toContain(pushToken);
  expect(screen.queryByTestId('terms-of-service-agree')).toBeNull();
});

const onboarding = { joinToMarketplace: true };

test.each([
  [false, onboarding],
  [true, null],
  [undefined, null],
])('only unfinished onboarding is kept (completed: %s)', async (completed_onboarding, kept) => {
  answerRequests({ ...answers, [data]: { data: { ...ana, completed_onboarding } } });
  await start({ params: { accessToken: 'Bearer typed', onboarding } });
  expect(hardwareAuth.mergeHardwareAuthState).toHaveBeenCalledWith(expect.objectContaining({ onboarding: kept }));
});

test('the new terms are accepted only once, together with the ticked option', async () => {
  const asked = answerRequests({
    ...answers,
    [data]: { data: { ...ana, has_accepted_terms_of_service: false, phoneConfirmed: true } },
  });
  await start();
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByTestId('terms-of-service-agree'));
  fireEvent.press(screen.getByTestId('terms-of-service-agree'));
  const sent = asked.filter(({ request }) => request === 'POST /api/3.0/legal/accept-terms-of-service');
  expect(sent.map(({ body }) => body)).toEqual([{ is_sms_marketing_enabled: true }]);
});

test('after a password recovery by link, the log-in sends no e-mail address', async () => {
  const asked = answerRequests(answers);
  await start({ params: { credentialValue: '' } });
  expect(asked[1]?.body).toMatchObject({ credential_type: 'email', credential_value: null });
});

test('if the log-in after a sign-up fails, the form keeps the new e-mail address', async () => {
  answerRequests({ ...answers, [data]: 'no connection' });
  await start({ params: { accessToken: 'Bearer typed', onboarding, email: 'rosa@example.com' } });
  const form = navigationRef.getCurrentRoute();
  expect(form?.params).toEqual({ initialState: 'SIGN_IN', email: 'rosa@example.com' });

  await act(async () => navigate('AuthLoader', { accessToken: 'Bearer typed', email: undefined }));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('LoginScreen'));
  expect(navigationRef.getCurrentRoute()).toEqual(form);
});

test('an app that is too old only asks for its update', async () => {
  const asked = answerRequests({ ...answers, [version]: { data: { android: 230 } } });
  await start();
  expect(requests(asked)).toEqual([version]);
  expect(screen.queryByText('login')).toBeNull();
});

test('log-in and log-out work on a phone with full storage', async () => {
  const storageError = new Error('database or disk is full');
  jest.spyOn(console, 'warn').mockImplementation();
  answerRequests(answers);
  jest.mocked(AsyncStorage.removeItem).mockRejectedValueOnce(storageError);
  await start({ params: { accessToken: 'Bearer typed' } });
  expect(store.getState().navigation.isLoggedIn).toBe(true);
  screen.unmount();

  const asked = answerRequests({ [forget]: {} });
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(storageError);
  await start();
  expect(requests(asked)).toEqual([forget]);
});

test("the late failure of an earlier log-in doesn't end the new session", async () => {
  let fail = (_: Error) => {};
  http.defaults.adapter = () =>
    new Promise((_, reject) => {
      fail = reject;
    });
  await expect(start({ timeout: 1000 })).rejects.toThrow('still loading');
  screen.unmount();
  answerRequests(answers);
  await start();
  await act(async () => fail(new AxiosError('Network Error')));
  expect(http.defaults.headers.common.Authorization).toBe('Bearer token-1');
});

test("a late failure doesn't close a form that the cleaner has opened since", async () => {
  let fail = (_: Error) => {};
  http.defaults.adapter = () =>
    new Promise((_, reject) => {
      fail = reject;
    });
  await expect(start({ timeout: 1000 })).rejects.toThrow('still loading');
  await act(async () => navigate('LoginScreen'));
  const unregister = unsavedForms.hold('sign-up', jest.fn());
  await act(async () => fail(new AxiosError('Network Error')));
  expect(unsavedForms.areAny()).toBe(true);
  unregister();
});

test("the late response to an earlier log-in doesn't replace the new cleaner", async () => {
  let answer = (_: object) => {};
  answerRequests(answers);
  jest.spyOn(http, 'get').mockImplementation((url) =>
    url === '/api/3.0/contractors/contractor-data'
      ? new Promise((resolve) => {
          answer = resolve;
        })
      : Promise.resolve({ data: {} }),
  );
  await expect(start({ params: { accessToken: 'Bearer first' }, timeout: 1000 })).rejects.toThrow('still loading');
  jest.restoreAllMocks();
  screen.unmount();
  await start({ params: { accessToken: 'Bearer second' } });
  hardwareAuth.mergeHardwareAuthState.mockClear();
  await act(async () => answer({ data: { ...ana, id: 6, email: 'maria@example.com' } }));
  expect(hardwareAuth.mergeHardwareAuthState).not.toHaveBeenCalled();
  expect(store.getState().contractor.email).toBe(ana.email);
});

const generalError = /^Something went wrong/;

test.each([
  ['the device is unknown', { [session]: { status: 401 } }, {}, { isHost: false, isTold: false }],
  ['the device log-in has no connection', { [session]: 'no connection' }, {}, { isHost: false, isTold: true, cutOff: {} }],
  [
    'a code was accepted, but not the device',
    { [session]: { status: 401 } },
    { credentialType: 'sms', credentialValue: '+1305' },
    { isHost: false, isTold: true },
  ],
  [
    'the connection is lost after a code was accepted',
    { [session]: 'no connection' },
    { credentialType: 'sms', credentialValue: '+1305' },
    { isHost: false, isTold: true, cutOff: { credentialType: 'sms', credentialValue: '+1305' } },
  ],
  [
    'the connection is lost after a code returned a token',
    { [data]: 'no connection' },
    { accessToken: 'Bearer by-code', credentialType: 'sms', credentialValue: '+1305' },
    { isHost: false, isTold: false, cutOff: { accessToken: 'Bearer by-code', credentialType: 'sms', credentialValue: '+1305' } },
  ],
  [
    'the device is refused after a password recovery by link',
    { [session]: { status: 401 } },
    { credentialValue: '' },
    { isHost: false, isTold: false, initialState: 'SIGN_IN' },
  ],
  ["the account is a host's", { [data]: { status: 403 } }, {}, { isHost: true, isTold: false }],
  ['the server has received too many requests', { [data]: { status: 429 } }, {}, { isHost: false, isTold: false, cutOff: {} }],
  ['the connection is lost after the device log-in', { [data]: 'no connection' }, {}, { isHost: false, isTold: false, cutOff: {} }],
] as const)('the login screen opens if %s', async (_, failure, params, { isHost, isTold, ...outcome }) => {
  answerRequests({ ...answers, ...failure });
  await start({ params });
  expect(screen.queryByText('login')).not.toBeNull();
  expect(navigationRef.getCurrentRoute()?.params ?? {}).toEqual({ cutOff: undefined, ...outcome });
  expect(showAlert).toHaveBeenCalledTimes(isHost ? 1 : 0);
  expect(screen.queryByText(generalError) !== null).toBe(isTold);
  expect(http.defaults.headers.common.Authorization).toBeUndefined();
});

test('an app that remounts after an error keeps the session', async () => {
  store.dispatch(updateIsLoggedIn(true));
  const asked = answerRequests({});
  await expect(start({ params: { isLogout: false }, timeout: 1000 })).rejects.toThrow('still loading');
  expect(asked).toEqual([]);
  expect(store.getState().navigation.isLoggedIn).toBe(true);
});

describe('a log-out', () => {
  beforeEach(() => {
    store.dispatch(updateIsLoggedIn(true));
    http.defaults.headers.common.Authorization = 'Bearer token-1';
  });

  test('resets the device ID, notifications and cookies', async () => {
    answerRequests({});
    await start();
    for (const forget of [device.renewId, push.dismissAll, clearCookies]) expect(forget).toHaveBeenCalledTimes(1);
  });

  test('without a connection is reported to the server at the next start', async () => {
    const forgotten = answerRequests({ [forget]: 'no connection' });
    await start();
    expect(forgotten[0]?.config.errorHandle).toBe(false);
    expect(http.defaults.headers.common.Authorization).toBeUndefined();
    expect(store.getState().navigation.isLoggedIn).toBe(false);

    const asked = answerRequests(answers);
    screen.unmount();
    await start();
    expect(requests(asked)).toEqual([version, session, forget]);
    expect(asked[1]?.body).toEqual({ device_token: 'device-1', credential_type: 'email', credential_value: ana.email });
    expect(asked[2]?.config.headers.Authorization).toBe('Bearer token-1');
    expect(await unfinishedLogout.exists()).toBe(false);
  });

  test("of an administrator doesn't log the stored cleaner in again", async () => {
    answerRequests({ [forget]: 'no connection' });
    await start();
    screen.unmount();

    store.dispatch(updateIsLoggedIn(true));
    answerRequests({ [forget]: {} });
    await start({ isAdmin: true });
    screen.unmount();

    const asked = answerRequests(answers);
    await start();
    expect(requests(asked)).toEqual([version, session, forget]);
  });

  test('of a deleted account sends no request and clears the stored account', async () => {
    store.dispatch(updateAccountDeleted(true));
    const asked = answerRequests({});
    await start();
    expect(asked).toEqual([]);
    expect(hardwareAuth.forgetAccount).toHaveBeenCalledTimes(1);
    expect(chat.disconnectUser).toHaveBeenCalledTimes(1);
    expect(store.getState().navigation).toMatchObject({ isLoggedIn: false, accountDeleted: false });
  });
});
