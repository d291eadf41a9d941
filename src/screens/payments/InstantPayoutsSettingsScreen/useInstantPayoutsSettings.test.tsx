import { act, renderHook, waitFor } from '@testing-library/react-native';
import { AxiosError, type AxiosResponse } from 'axios';
import { http } from '../../../services/http';
import { deviceEvents } from '../../../utils/deviceEvents';
import { type InstantPayoutsSettingsParams, useInstantPayoutsSettings } from './useInstantPayoutsSettings';

jest.mock('../../../utils/snackbar', () => ({ ...jest.requireActual('../../../utils/snackbar'), showSnackbar: () => {} }));

const get = jest.spyOn(http, 'get');
const post = jest.spyOn(http, 'post');
const reload = jest.fn();
deviceEvents.on('ReloadPayoutData', reload);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  get.mockResolvedValue({ data: { data: { hasInstantPayoutsEnabled: true, defaultPayoutAccountInstantEligible: false } } });
  post.mockResolvedValue({ data: {} });
});

const open = (params?: InstantPayoutsSettingsParams) => renderHook(() => useInstantPayoutsSettings(params)).result;
const stored = { isActive: true, disabled: true };

test.each<[string, InstantPayoutsSettingsParams | undefined, boolean]>([
  ["uses the banner's values without a request", { isEnabled: true, defaultPayoutAccountInstantEligible: false }, false],
  ['ignores the values of a link and loads the settings', { isEnabled: 'false' as unknown as boolean, deeplink: true }, true],
  ['loads the settings when opened from the announcement', { shouldReloadData: true }, true],
  ['loads the settings when opened without parameters', undefined, true],
])('%s', async (_, params, isRead) => {
  const result = open(params);
  await waitFor(() => expect(result.current.choice).toEqual(stored));
  expect(get).toHaveBeenCalledTimes(isRead ? 1 : 0);
});

test('reloads the settings when the open screen gets new parameters', async () => {
  const initialProps: InstantPayoutsSettingsParams = { isEnabled: false };
  const { result, rerender } = renderHook((params: InstantPayoutsSettingsParams) => useInstantPayoutsSettings(params), { initialProps });
  expect(result.current.choice).toEqual({ isActive: false, disabled: false });
  rerender({ shouldReloadData: true });
  await waitFor(() => expect(result.current.choice).toEqual(stored));
});

test('selects no option until the settings are loaded', async () => {
  get.mockRejectedValueOnce(new Error());
  const result = open({ deeplink: true });
  await waitFor(() => expect(result.current.choice).toBe('failed'));
  await act(() => result.current.load());
  expect(result.current.choice).toEqual(stored);
});

test('ignores a second tap, and shows the result of a pending save when opened again', async () => {
  const first = open({ isEnabled: false });
  await act(async () => {
    first.current.chooseInstant();
    first.current.chooseInstant();
  });
  expect(post.mock.calls.filter(([address]) => address.endsWith('/store'))).toHaveLength(1);
  expect(get).not.toHaveBeenCalled();

  let answer = (_: object) => {};
  post.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const params = { isEnabled: false };
  const before = renderHook(() => useInstantPayoutsSettings(params));
  act(() => void before.result.current.chooseInstant());
  expect(before.result.current.isSaving).toBe(true);
  before.unmount();
  const back = open({ isEnabled: false });
  await act(async () => answer({ data: {} }));
  expect(back.current.choice).toEqual(stored);
});

const refused = new AxiosError('', '', undefined, undefined, { status: 422 } as AxiosResponse);

test.each<[string, Error | undefined, object, number]>([
  ['selects an option after it was saved', undefined, { isActive: true, disabled: false }, 1],
  ['keeps the old option after a refusal', refused, { isActive: false, disabled: false }, 0],
  ['reloads the settings after a lost response', new AxiosError('Network Error'), stored, 1],
])('%s', async (_, failure, choice, reloads) => {
  if (failure) post.mockRejectedValueOnce(failure);
  const result = open({ isEnabled: false });
  await act(() => result.current.chooseInstant());
  expect(post).toHaveBeenCalledWith('/api/3.0/contractor/instant-payouts/store', { enabled: true });
  expect(result.current.choice).toEqual(choice);
  expect(reload).toHaveBeenCalledTimes(reloads);
});
