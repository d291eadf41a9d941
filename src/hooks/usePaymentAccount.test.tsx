/*
 * Tests the loading of payout data with only navigation and `http.get` replaced, so the store, the
 * actions and the services in between really run. `answer` picks a canned response by the end of
 * the requested path, and `asked` lists those path ends to show what was requested. Tests that
 * depend on timing swap in promises that they settle themselves.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '../reducers/store';
import { http } from '../services/http';
import { usePaymentAccount } from './usePaymentAccount';

/**
 * Filled by the mocked `addListener` when the hook mounts, so that a test can bring the screen to
 * the front.
 */
let focus = () => {};
const mockNavigation = {
  // If this were true, `useOnFocus` would run on mount and then skip the focus event that the
  // first test sends.
  isFocused: () => false,
  addListener: (event: string, listener: () => void) => {
    if (event === 'focus') focus = listener;
    return () => {};
  },
};
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

const wrapper = ({ children }: { children: ReactNode }) => <Provider store={createStore()}>{children}</Provider>;

const answers: Record<string, unknown> = {
  'has-missing-requirements': { accountType: 'express', hasMissingFutureRequirements: true },
  'additional-account-has-missing-requirements': { hasMissingFutureRequirements: true },
  'is-contractor-from-supported-country/': { isContractorFromSupportedCountry: false },
  'contractor-data': { hasInstantPayoutsEnabled: true },
};
/**
 * The look-ahead spares a slash at the very end: `a/b/` becomes `b/`, not an empty string. The
 * keys of `answers` therefore keep such a slash.
 */
const asked = () => get.mock.calls.map(([path]) => path.replace(/.*\/(?=.)/, ''));
const answer = async (path: string) => ({ data: { data: answers[path.replace(/.*\/(?=.)/, '')] } });

const get = jest.spyOn(http, 'get');
beforeEach(() => {
  // Drops the calls and the special implementations of the test before.
  get.mockReset().mockImplementation(answer);
  jest.spyOn(console, 'error').mockImplementation(() => {});
});

test('loads nothing on mount, and only the requested data on focus', async () => {
  const { result } = renderHook(() => usePaymentAccount({ refetchOnFocusOptions: ['getInstantPayoutsData'] }), { wrapper });
  expect(asked()).toEqual([]);

  act(() => focus());
  await waitFor(() => expect(result.current.instantPayoutsData).toEqual({ hasInstantPayoutsEnabled: true }));
  expect(asked()).toEqual(['contractor-data']);
  // The canned answers hold the opposite of both flags, so these can only be the initial values.
  expect(result.current).toMatchObject({ isCountrySupportedByStripe: true, missingRequirements: { hasMissingFutureRequirements: false } });
});

test('a quiet reload shows no error messages', async () => {
  const { result } = renderHook(() => usePaymentAccount(), { wrapper });
  await act(() => result.current.fetchAccountData({ isQuiet: true }));
  expect(get.mock.calls.map(([, config]) => config?.errorHandle)).toEqual([false, false, false, false]);
});

test('only the failed value is null, and `isLoading` is true until the last response', async () => {
  // Receives the `reject` of the country request, which stays open until the test refuses it.
  let refuse = (_: Error) => {};
  get.mockImplementation((path) => (path.includes('supported-country') ? new Promise((_, reject) => (refuse = reject)) : answer(path)));
  const { result } = renderHook(() => usePaymentAccount(), { wrapper });
  let done = false;
  act(() => void result.current.fetchAccountData().then(() => (done = true)));

  await waitFor(() => expect(result.current.loadingAdditionalRequirements).toBe(false));
  expect(result.current).toMatchObject({ isLoading: true, missingRequirements: { hasMissingFutureRequirements: true } });
  expect(done).toBe(false);

  // `done` is set only when the promise resolves, so this also shows that one failed part doesn't
  // reject `fetchAccountData`.
  await act(async () => refuse(new Error('no answer')));
  expect(result.current).toMatchObject({ isLoading: false, isCountrySupportedByStripe: null });
  expect(done).toBe(true);
});

test('ignores a stale response', async () => {
  // Collects one resolver per request in the order of sending, so that the second can be answered
  // first.
  const open: ((isEnabled: boolean) => void)[] = [];
  get.mockImplementation(() => new Promise((resolve) => open.push((is) => resolve({ data: { data: { hasInstantPayoutsEnabled: is } } }))));
  const { result } = renderHook(() => usePaymentAccount(), { wrapper });
  act(() => void result.current.getInstantPayoutsData());
  act(() => void result.current.getInstantPayoutsData());

  await act(async () => open[1]?.(true));
  // The first request is still open, so loading goes on although the newest value is there.
  expect(result.current.isLoading).toBe(true);
  await act(async () => open[0]?.(false));
  expect(result.current).toMatchObject({ isLoading: false, instantPayoutsData: { hasInstantPayoutsEnabled: true } });
});
