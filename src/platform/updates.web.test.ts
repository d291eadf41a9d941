/*
 * The fake clock also drives `Date.now`, so advancing it by an hour passes the five minutes in
 * which `restartOnce` refuses another reload.
 */
import { updates } from './updates.web';

test("doesn't reload the page twice in a row, but can reload it an hour later", () => {
  jest.useFakeTimers();
  const reload = jest.fn();
  Object.assign(window, { name: '', location: { reload } });
  expect([updates.restartOnce(), updates.restartOnce()]).toEqual([true, false]);
  jest.advanceTimersByTime(60 * 60_000);
  expect(updates.restartOnce()).toBe(true);
  expect(reload).toHaveBeenCalledTimes(2);
});
