const listeners: Record<string, () => void> = {};
Object.assign(window, {
  addEventListener: (event: string, listener: () => void) => {
    listeners[event] = listener;
  },
  location: { assign: () => listeners.beforeunload?.() },
});
const { failUnlessClosing, openOtherApp } = require('./pageClosing.web') as typeof import('./pageClosing.web');

test('a request that gets lost while the page closes fails only if the page stays', async () => {
  jest.useFakeTimers();
  const lost = new Error('Network Error');
  openOtherApp('tel:+13055550177');
  await expect(failUnlessClosing(lost)).rejects.toBe(lost);

  listeners.beforeunload?.();
  const onFailure = jest.fn();
  failUnlessClosing(lost).catch(onFailure);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(onFailure).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(onFailure).toHaveBeenCalledWith(lost);
});
