import { updates } from './updates.web';

test('what a newly loaded page doesn’t mend either loads it no second time, until the next release', () => {
  jest.useFakeTimers();
  const reload = jest.fn();
  Object.assign(window, { name: '', location: { reload } });
  expect([updates.restartOnce(), updates.restartOnce()]).toEqual([true, false]);
  jest.advanceTimersByTime(60 * 60_000);
  expect(updates.restartOnce()).toBe(true);
  expect(reload).toHaveBeenCalledTimes(2);
});
