/*
 * Runs `useFetch` and `useFetchPagination` with a mocked `http.get` and the app's own
 * `queryClient`, so that the tests can check addresses, cached values and callbacks without a
 * network. Each test renders a hook, changes what `get` answers and then reads `result.current`.
 * The cache outlives a rendered hook, so it is emptied after each test; otherwise the `/customers`
 * entry of one test would be there at the start of the next.
 */
import { notifyManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { http } from '../services/http';
import { queryClient } from '../utils/queryClient';
import { useFetch } from './useFetch';
import { useFetchPagination } from './useFetchPagination';

// Notify synchronously, so that each render belongs to the test step that causes it.
notifyManager.setScheduler((callback) => callback());

const get = jest.spyOn(http, 'get');
const wrapper = ({ children }: { children: ReactNode }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>;

// The reset also drops recorded calls and answers left by the previous test, so that call counts
// start at zero.
beforeEach(() => get.mockReset().mockResolvedValue({ data: 'body' }));
afterEach(() => queryClient.clear());

// The last row covers the rules for the query: keys are sorted, an array repeats its key,
// undefined is left out, null gives a bare key, and the apostrophe is encoded.
test.each([
  [undefined, '/customers'],
  [{ query: '' }, '/customers?query='],
  [{ b: [1, 2], a: "it's", none: undefined, bare: null }, '/customers?a=it%27s&b=1&b=2&bare'],
])('sends the parameters %j as %s', async (params, address) => {
  const { result } = renderHook(() => useFetch('/customers', { params }), { wrapper });
  expect(result.current.loading).toBe(true);
  await waitFor(() => expect(result.current).toMatchObject({ data: 'body', loading: false }));
  expect(get).toHaveBeenCalledWith(address, expect.anything());
});

test('sends no request without a URL', async () => {
  const { result } = renderHook(() => useFetch(null), { wrapper });
  // `refetch` ignores `enabled: false`, so `mutate` has to check for the null address itself.
  await act(() => result.current.mutate());
  expect(result.current).toMatchObject({ data: undefined, error: null, loading: false });
  expect(get).not.toHaveBeenCalled();
});

test("doesn't retry a failed request", async () => {
  get.mockRejectedValue(new Error('refused'));
  const { result } = renderHook(() => useFetch('/customers'), { wrapper });
  await waitFor(() => expect(result.current.error).toEqual(new Error('refused')));
  // With retries, `error` would stay null until the last attempt had failed, so a single call at
  // this point proves that there were none.
  expect(get).toHaveBeenCalledTimes(1);
});

test('calls `onSuccess` only for fetches that the screen has started, not for values that it sets', async () => {
  const onSuccess = jest.fn();
  const { result } = renderHook(() => useFetch<string>('/customers', { onSuccess }), { wrapper });
  await waitFor(() => expect(onSuccess.mock.calls).toEqual([['body']]));

  // Setting a value doesn't run the query function, where `useFetch` notes that this screen has
  // started a fetch.
  await act(() => result.current.mutate('own value'));
  await waitFor(() => expect(result.current.data).toBe('own value'));
  expect(onSuccess).toHaveBeenCalledTimes(1);

  await act(() => result.current.mutate());
  expect(onSuccess).toHaveBeenCalledTimes(2);
  expect(result.current.data).toBe('body');

  const onOther = jest.fn();
  get.mockResolvedValue({ data: 'newer' });
  // Both hooks share one cache entry. The new one starts the fetch, so only `onOther` is called,
  // although the first hook shows the new data too.
  renderHook(() => useFetch<string>('/customers', { onSuccess: onOther }), { wrapper });
  await waitFor(() => expect(onOther.mock.calls).toEqual([['newer']]));
  expect(result.current.data).toBe('newer');
  expect(onSuccess).toHaveBeenCalledTimes(2);
});

test('ignores a response in flight when the screen sets a value', async () => {
  const { result } = renderHook(() => useFetch<string>('/customers'), { wrapper });
  await waitFor(() => expect(result.current.data).toBe('body'));
  let answer = (_: object) => {};
  get.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  // Not awaited, because this request stays open until `answer` is called below.
  act(() => void result.current.mutate());
  await act(() => result.current.mutate('own value'));
  await act(async () => answer({ data: 'old' }));
  expect(result.current).toMatchObject({ data: 'own value', loading: false });
});

test('loads a list page by page, and starts again on a reload or with other parameters', async () => {
  // The mock answers with the last character of the address, so `...&page=2` gives `{ page: 2 }`.
  get.mockImplementation(async (address) => ({ data: { page: Number(address.at(-1)) } }));
  const { result, rerender } = renderHook(
    ({ search }: { search: string }) =>
      useFetchPagination<{ page: number }>('/payouts', {
        params: { search, limit: 15, ids: [4, 7] },
        pageKey: 'page',
        getNextPageParam: ({ page }) => (page < 2 ? page + 1 : undefined),
      }),
    { wrapper, initialProps: { search: 'ab' } },
  );
  await waitFor(() => expect(result.current.hasNextPage).toBe(true));
  // Applies to one call only: page 2 fails first and loads on the second attempt.
  get.mockRejectedValueOnce(new Error('lost'));
  await act(() => result.current.fetchNextPage());
  expect(result.current.isError).toBe(true);
  // Not awaited, so that the next line sees the state while page 2 is in flight.
  act(() => void result.current.fetchNextPage());
  expect(result.current.isError).toBe(false);
  await waitFor(() => expect(result.current.data?.pages).toEqual([{ page: 1 }, { page: 2 }]));
  expect(result.current.hasNextPage).toBe(false);

  // Page 2 is dropped before the refetch, so only page 1 is requested.
  await act(() => result.current.reload());
  expect(result.current.data?.pages).toEqual([{ page: 1 }]);

  rerender({ search: 'abc' });
  await waitFor(() => expect(result.current.data?.pages).toEqual([{ page: 1 }]));
  // `page` comes last because it is appended to the sorted parameters. In the list below, page 2
  // appears twice because of the failed attempt.
  const query = (search: string, page: number) => `/payouts?ids%5B%5D=4&ids%5B%5D=7&limit=15&search=${search}&page=${page}`;
  expect(get.mock.calls.map(([address]) => address)).toEqual([
    query('ab', 1),
    query('ab', 2),
    query('ab', 2),
    query('ab', 1),
    query('abc', 1),
  ]);
});
