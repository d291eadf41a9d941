import type { LegendListRef } from '@legendapp/list/react-native';
import { renderHook } from '@testing-library/react-native';
import type { MoreRows } from './props';
import { useMoreRows } from './useMoreRows';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

test('loads more rows only while the screen is focused, and not after a failure', () => {
  const load = jest.fn();
  const list = { current: { getState: () => ({ isNearStart: false, isNearEnd: true }) } as LegendListRef };
  const data = ['a', 'b'];
  const { result, rerender } = renderHook((after: MoreRows) => useMoreRows(list, data, false, after), { initialProps: { load } });
  expect(load).not.toHaveBeenCalled();
  expect(result.current).toEqual({ askBefore: undefined, askAfter: expect.any(Function) });

  rerender({ load, hasFailed: true });
  expect(result.current.askAfter).toBeUndefined();

  mockIsFocused = false;
  rerender({ load });
  expect(result.current.askAfter).toBeUndefined();
  mockIsFocused = true;
  rerender({ load });
  expect(load).toHaveBeenCalledTimes(1);
});

test('loads the next page at once if the list is still at its end after a load without new rows', () => {
  const load = jest.fn();
  const state = { isNearEnd: true };
  const list = { current: { getState: () => state } as LegendListRef };
  const { rerender } = renderHook((data: string[]) => useMoreRows(list, data, false, { load }), { initialProps: ['a'] });
  rerender(['a', 'b']);
  expect(load).not.toHaveBeenCalled();
  rerender(['a', 'b']);
  expect(load).toHaveBeenCalledTimes(1);
  state.isNearEnd = false;
  rerender(['a', 'b']);
  expect(load).toHaveBeenCalledTimes(1);
});
