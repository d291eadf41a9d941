import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { BiometricLoginSwitch } from '../components/BiometricLoginSwitch';
import { type HardwareAuthContextValue, useHardwareAuthContext } from '../hooks/useHardwareAuthContext';
import { biometrics } from '../platform/biometrics';
import { HardwareAuthProvider } from './HardwareAuthProvider';

const mockItems = new Map<string, string>();
jest.mock('../platform/secureStorage', () => ({
  secureStorage: {
    getItem: async (key: string) => mockItems.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockItems.set(key, value),
    removeItem: async (key: string) => void mockItems.delete(key),
  },
}));
jest.mock('../platform/biometrics', () => ({ biometrics: { isEnrolled: jest.fn(), methods: jest.fn() } }));
jest.mocked(biometrics.isEnrolled).mockResolvedValue(true);
const methods = jest.mocked(biometrics.methods).mockResolvedValue(['fingerprint', 'face']);

let auth: HardwareAuthContextValue;
const Screen = () => {
  auth = useHardwareAuthContext();
  return null;
};

const start = () =>
  render(
    <HardwareAuthProvider>
      <Screen />
    </HardwareAuthProvider>,
  );

const ana = { email: 'ana@example.com', password: 'secret', name: 'Ana', picture: 'ana.png' };

beforeEach(() => {
  mockItems.clear();
  for (const [key, value] of Object.entries({ ...ana, hwAuthEnabled: 'true' })) mockItems.set(key, value);
});

test('the last account is there at the next start', async () => {
  start();
  await waitFor(() => expect(auth.hardwareAuthState).toMatchObject({ ...ana, enabled: true, enrolled: true, onboarding: null }));
  expect(auth.hardwareAuthState.authTypeName).toBe('Face Recognition');
});

test.each([
  ['{"hasInvitationToken":null,"joinToMarketplace":true}', { joinToMarketplace: true }],
  ['[object Object]', null],
])('a note on the onboarding like %s hides nothing else', async (note, onboarding) => {
  mockItems.set('onboarding', note);
  start();
  await waitFor(() => expect(auth.hardwareAuthState).toMatchObject({ ...ana, onboarding }));
});

test('a phone that knows neither face nor finger offers no login by them', async () => {
  methods.mockResolvedValueOnce([]);
  start();
  await waitFor(() => expect(auth.hardwareAuthState.email).toBe(ana.email));
  expect(auth.hardwareAuthState).toMatchObject({ enrolled: false, authTypeName: null });
});

test('what is merged before the stored values are read wins, and is kept', async () => {
  start();
  act(() => auth.mergeHardwareAuthState({ password: 'new', enabled: false }));
  await waitFor(() => expect(auth.hardwareAuthState.email).toBe(ana.email));
  expect(auth.hardwareAuthState).toMatchObject({ password: 'new', enabled: false });
  expect(mockItems.get('password')).toBe('new');
  expect(mockItems.get('hwAuthEnabled')).toBe('false');
});

test('a browser keeps no password, neither on the device nor in the page', async () => {
  const phone = jest.replaceProperty(Platform, 'OS', 'web');
  mockItems.delete('password');
  start();
  await waitFor(() => expect(auth.hardwareAuthState.email).toBe(ana.email));
  act(() => auth.mergeHardwareAuthState({ password: 'new' }));
  phone.restore();
  expect([auth.hardwareAuthState.password, mockItems.get('password')]).toEqual([null, undefined]);
});

test("another account's login leaves nothing of the last one", async () => {
  start();
  await waitFor(() => expect(auth.hardwareAuthState.email).toBe(ana.email));
  await act(async () => {
    await auth.forgetOtherAccount('eva@example.com');
    auth.mergeHardwareAuthState({ email: 'eva@example.com' });
  });
  expect(auth.hardwareAuthState).toMatchObject({ email: 'eva@example.com', password: null, name: null, picture: null });
  expect(Object.fromEntries(mockItems)).toEqual({ email: 'eva@example.com', hwAuthEnabled: 'false' });
});

test.each([
  ['another account', 'eva@example.com', undefined, false],
  ['another account, chosen now', 'eva@example.com', true, true],
  ['the same account', ana.email, undefined, true],
  ['the same account, given up now', ana.email, false, false],
])('the finger that has opened the last account opens %s', async (_, email, enabledAtLogIn, isEnabled) => {
  start();
  await waitFor(() => expect(auth.hardwareAuthState.email).toBe(ana.email));
  act(() => auth.mergeHardwareAuthState({ enabledAtLogIn }));
  // Without a log-in, the choice isn't stored.
  expect(mockItems.get('hwAuthEnabled')).toBe('true');
  await act(async () => void (await auth.forgetOtherAccount(email)));
  expect(auth.hardwareAuthState).toMatchObject({ enabled: isEnabled, biometricAuthentication: isEnabled, enabledAtLogIn: undefined });
  expect(mockItems.get('hwAuthEnabled')).toBe(String(isEnabled));
});

test.each([
  ['the address of the account that the phone knows is off at once', ana.email, 'false'],
  ['another address leaves that account alone', 'eva@example.com', 'true'],
])('a finger that is switched off beside %s', async (_, email, stored) => {
  render(
    <HardwareAuthProvider>
      <BiometricLoginSwitch email={email} />
    </HardwareAuthProvider>,
  );
  const toggle = await screen.findByRole('switch');
  fireEvent(toggle, 'valueChange', false);
  expect(mockItems.get('hwAuthEnabled')).toBe(stored);
  // Before a log-in, anybody could switch it on, so it isn't stored.
  fireEvent(toggle, 'valueChange', true);
  expect(mockItems.get('hwAuthEnabled')).toBe(stored);
});

test('two accounts with the same password: the second one is kept with it', async () => {
  start();
  await act(async () => auth.mergeHardwareAuthState(ana));
  await act(async () => {
    await auth.forgetOtherAccount('eva@example.com');
    auth.mergeHardwareAuthState({ email: 'eva@example.com', password: ana.password });
  });
  expect(mockItems.get('password')).toBe(ana.password);
});

test("the same account's login without a password keeps the stored one", async () => {
  start();
  await act(async () => {
    await auth.forgetOtherAccount(ana.email);
    auth.mergeHardwareAuthState({ email: ana.email });
  });
  expect(auth.hardwareAuthState.password).toBe(ana.password);
  expect(mockItems.get('password')).toBe(ana.password);
});
