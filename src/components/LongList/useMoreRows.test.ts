import type { LegendListRef } from '@legendapp/list/react-native';
import { renderHook } from '@testing-library/react-native';
import type { MoreRows } from './props';
import { useMoreRows } from './useMoreRows';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

test('loads more rows only while the screen is focused, and not after a failure', () => {
  const load = jest.fn();
  const list = { current: { getState: () => ({ isNearStart: false, isNearEnd: true }) } as LegendListRef };
  const { result, rerender } = renderHook((after: MoreRows) => useMoreRows(list, 15, false, after), { initialProps: { load } });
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

test('loads the next page at once if a page had no new rows', () => {
  const load = jest.fn();
  const list = { current: null };
  const { rerender } = renderHook(({ rows, next }: { rows: number; next: number }) => useMoreRows(list, rows, false, { load, next }), {
    initialProps: { rows: 15, next: 2 },
  });
  rerender({ rows: 30, next: 3 });
  expect(load).not.toHaveBeenCalled();
  rerender({ rows: 30, next: 4 });
  expect(load).toHaveBeenCalledTimes(1);
  rerender({ rows: 31, next: 5 });
  rerender({ rows: 31, next: 2 });
  expect(load).toHaveBeenCalledTimes(1);
});
