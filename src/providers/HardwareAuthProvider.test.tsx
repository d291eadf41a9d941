/*
 * Checks that the account in memory and the strings in secure storage stay in step, with a map in
 * place of the real storage. Before each test, the map is filled with one account whose biometric
 * log-in is on. A test mounts the provider, which loads that account, then calls the context's
 * methods inside `act` and compares the state, the map or both. Log-ins are imitated as the
 * provider needs them: first `forgetOtherAccount`, then a merge of the new account.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { BiometricLoginSwitch } from '../components/BiometricLoginSwitch';
import { type HardwareAuthContextValue, useHardwareAuthContext } from '../hooks/useHardwareAuthContext';
import { biometrics } from '../platform/biometrics';
import { HardwareAuthProvider } from './HardwareAuthProvider';

/**
 * Jest moves the `jest.mock` calls above the other code and lets their factories use outer
 * variables only if the name starts with `mock`. The map is touched only when a storage method is
 * called, by which time it exists.
 */
const mockItems = new Map<string, string>();
jest.mock('../platform/secureStorage', () => ({
  secureStorage: {
    // A missing key gives null and not undefined, because `forgetOtherAccount` compares the stored
    // e-mail with null.
    getItem: async (key: string) => mockItems.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockItems.set(key, value),
    removeItem: async (key: string) => void mockItems.delete(key),
  },
}));
jest.mock('../platform/biometrics', () => ({ biometrics: { isEnrolled: jest.fn(), methods: jest.fn() } }));
jest.mocked(biometrics.isEnrolled).mockResolvedValue(true);
/**
 * The fingerprint comes first here, yet the start-up test expects 'Face Recognition', so the first
 * entry of the list must not simply win.
 */
const methods = jest.mocked(biometrics.methods).mockResolvedValue(['fingerprint', 'face']);

/**
 * `Screen` replaces this value at each render. Read it again after every `act`; a copy taken
 * earlier would still show the old state.
 */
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

/**
 * The fields are named like their storage keys, so the same object fills the map and serves as the
 * expected state.
 */
const ana = { email: 'ana@example.com', password: 'secret', name: 'Ana', picture: 'ana.png' };

beforeEach(() => {
  mockItems.clear();
  for (const [key, value] of Object.entries({ ...ana, hwAuthEnabled: 'true' })) mockItems.set(key, value);
});

test('the last account is restored on start-up', async () => {
  start();
  await waitFor(() => expect(auth.hardwareAuthState).toMatchObject({ ...ana, enabled: true, enrolled: true, onboarding: null }));
  expect(auth.hardwareAuthState.authTypeName).toBe('Face Recognition');
});

test.each([
  ['{"hasInvitationToken":null,"joinToMarketplace":true}', { joinToMarketplace: true }],
  ['[object Object]', null],
])('the account loads if the onboarding data is %s', async (note, onboarding) => {
  // The second note is what JavaScript makes of a plain object converted to a string. It isn't
  // JSON, and must give null without keeping the rest of the account from loading.
  mockItems.set('onboarding', note);
  start();
  await waitFor(() => expect(auth.hardwareAuthState).toMatchObject({ ...ana, onboarding }));
});

test('a phone without biometric methods offers no biometric log-in', async () => {
  methods.mockResolvedValueOnce([]);
  start();
  await waitFor(() => expect(auth.hardwareAuthState.email).toBe(ana.email));
  expect(auth.hardwareAuthState).toMatchObject({ enrolled: false, authTypeName: null });
});

test('changes made during loading override the stored values', async () => {
  start();
  // Comes before the reads have finished. The stored password arrives afterwards, but must not
  // replace 'new'.
  act(() => auth.mergeHardwareAuthState({ password: 'new', enabled: false }));
  await waitFor(() => expect(auth.hardwareAuthState.email).toBe(ana.email));
  expect(auth.hardwareAuthState).toMatchObject({ password: 'new', enabled: false });
  expect(mockItems.get('password')).toBe('new');
  expect(mockItems.get('hwAuthEnabled')).toBe('false');
});

test('a browser keeps the password neither in storage nor in memory', async () => {
  // The provider looks at the platform while rendering, so the replacement must be in place before
  // `start` and last until the merge is done.
  const phone = jest.replaceProperty(Platform, 'OS', 'web');
  mockItems.delete('password');
  start();
  await waitFor(() => expect(auth.hardwareAuthState.email).toBe(ana.email));
  act(() => auth.mergeHardwareAuthState({ password: 'new' }));
  phone.restore();
  // Null is the state's value for no password, while undefined means that the map has no such key.
  expect([auth.hardwareAuthState.password, mockItems.get('password')]).toEqual([null, undefined]);
});

test('a log-in with another account deletes the old data', async () => {
  start();
  await waitFor(() => expect(auth.hardwareAuthState.email).toBe(ana.email));
  await act(async () => {
    // Must finish before the merge. It compares the new e-mail with the stored one, which the
    // merge overwrites; afterwards, both would be equal and nothing would be deleted.
    await auth.forgetOtherAccount('eva@example.com');
    auth.mergeHardwareAuthState({ email: 'eva@example.com' });
  });
  expect(auth.hardwareAuthState).toMatchObject({ email: 'eva@example.com', password: null, name: null, picture: null });
  // The keys of the password, name and picture are gone, while the biometric setting remains as
  // 'false', since no choice was made at this log-in.
  expect(Object.fromEntries(mockItems)).toEqual({ email: 'eva@example.com', hwAuthEnabled: 'false' });
});

// Undefined means that no choice was made at the log-in: another account then gets false, and the
// same account keeps its stored 'true'. An explicit true or false wins in both cases.
test.each([
  ['off for another account', 'eva@example.com', undefined, false],
  ['on for another account if switched on at the log-in', 'eva@example.com', true, true],
  ['still on for the same account', ana.email, undefined, true],
  ['off for the same account if switched off at the log-in', ana.email, false, false],
])('biometric log-in is %s', async (_, email, enabledAtLogIn, isEnabled) => {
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
  ['the last account is stored at once', ana.email, 'false'],
  ["another e-mail doesn't change the last account", 'eva@example.com', 'true'],
])('switching off biometric log-in for %s', async (_, email, stored) => {
  render(
    <HardwareAuthProvider>
      <BiometricLoginSwitch email={email} />
    </HardwareAuthProvider>,
  );
  const toggle = await screen.findByRole('switch');
  fireEvent(toggle, 'valueChange', false);
  // Checked without waiting, since the setting of the last account must not depend on a log-in
  // that may never follow.
  expect(mockItems.get('hwAuthEnabled')).toBe(stored);
  // Before a log-in, anybody could switch it on, so it isn't stored.
  fireEvent(toggle, 'valueChange', true);
  expect(mockItems.get('hwAuthEnabled')).toBe(stored);
});

test('a second account with the same password stores it again', async () => {
  start();
  // Marks the password as written. If deleting the account didn't reset that mark, the equal
  // password of the second account would be skipped and missing from storage.
  await act(async () => auth.mergeHardwareAuthState(ana));
  await act(async () => {
    await auth.forgetOtherAccount('eva@example.com');
    auth.mergeHardwareAuthState({ email: 'eva@example.com', password: ana.password });
  });
  expect(mockItems.get('password')).toBe(ana.password);
});

test('logging in again without a password keeps the stored one', async () => {
  start();
  await act(async () => {
    await auth.forgetOtherAccount(ana.email);
    // The merge has no password, so the state still shows the loaded one beneath the changes, and
    // nothing overwrites or removes the stored one.
    auth.mergeHardwareAuthState({ email: ana.email });
  });
  expect(auth.hardwareAuthState.password).toBe(ana.password);
  expect(mockItems.get('password')).toBe(ana.password);
});
