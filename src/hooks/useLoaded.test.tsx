/*
 * Loads three times through one mounted hook, with a success, a failure and another success, and
 * compares the state after each.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useLoaded } from './useLoaded';

test('a failed load keeps the previous value', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const fetch = jest.fn().mockResolvedValueOnce([1]).mockRejectedValueOnce(new Error()).mockResolvedValueOnce([]);
  const { result } = renderHook(() => useLoaded(fetch));
  const seen = async () => {
    await act(() => result.current.load());
    const { value, hasFailed, isLoading } = result.current;
    return { value, hasFailed, isLoading };
  };
  expect(await seen()).toEqual({ value: [1], hasFailed: false, isLoading: false });
  expect(await seen()).toEqual({ value: [1], hasFailed: true, isLoading: false });
  // An empty array is an answer like any other: it replaces [1] and clears the failure.
  expect(await seen()).toEqual({ value: [], hasFailed: false, isLoading: false });
});
