/*
 * Runs the loader through its three outcomes, with `load` and the request to the app's origin both
 * faked.
 */
import { laterScript } from './laterScript.web';
import { OutdatedError } from './outdated';

const lost = new Error('Loading module failed');
const offline = new TypeError('Failed to fetch');

test.each([
  ['fails once is loaded by the retry', [lost], undefined, 'script'],
  ['fails twice rejects with an `OutdatedError`', [lost, lost], undefined, new OutdatedError('The script is gone')],
  ['fails offline rejects with the network error', [lost], offline, offline],
])('a script that %s', async (_, failures, networkError, result) => {
  Object.assign(window, { location: { origin: 'https://app.example' } });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => (networkError ? Promise.reject(networkError) : new Response()));
  const load = jest.fn(async () => 'script');
  // Each failure is used up by one call, after which `load` resolves with 'script'. With one
  // failure the retry succeeds; with two it fails as well.
  for (const failure of failures) load.mockRejectedValueOnce(failure);
  await expect(laterScript(load).catch((error) => error)).resolves.toEqual(result);
});
