import { act, renderHook } from '@testing-library/react-native';
import { useLoadedList } from './useLoadedList';

test('a failed reading keeps what there is', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const fetch = jest.fn().mockResolvedValueOnce([1]).mockRejectedValueOnce(new Error()).mockResolvedValueOnce([]);
  const { result } = renderHook(() => useLoadedList(fetch));
  const seen = async () => {
    await act(() => result.current.load());
    const { items, hasFailed, isLoading } = result.current;
    return { items, hasFailed, isLoading };
  };
  expect(await seen()).toEqual({ items: [1], hasFailed: false, isLoading: false });
  expect(await seen()).toEqual({ items: [1], hasFailed: true, isLoading: false });
  expect(await seen()).toEqual({ items: [], hasFailed: false, isLoading: false });
});
