/*
 * Checks with fake timers that `useInterval` runs one timer at a time.
 */
import { renderHook } from '@testing-library/react-native';
import { useInterval } from './useInterval';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('stops the running timer when another one starts, and on unmount', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const { result, unmount } = renderHook(useInterval);
  result.current.startInterval(first, 1000);
  jest.advanceTimersByTime(1000);
  result.current.startInterval(second, 1000);
  jest.advanceTimersByTime(2000);
  unmount();
  jest.advanceTimersByTime(5000);
  // `first` ran once before it was replaced, `second` twice in 2000 ms, and neither in the 5000 ms
  // after unmounting.
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 2]);
});
