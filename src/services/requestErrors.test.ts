/*
 * Checks which text the snackbar shows for a failed request and when it is taken away again. Two
 * mocks are registered for showing and removing, and `reportFailedRequests` is installed once on
 * the shared `http`, so the failure it remembers carries over between tests. The adapter of a
 * failing request rejects by itself, so no server is needed.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { registerSnackbar } from '../utils/snackbar';
import { http } from './http';
import { reportFailedRequests } from './requestErrors';

const shown = jest.fn();
const takenAway = jest.fn();
registerSnackbar(shown, takenAway);
reportFailedRequests();
// `takenAway` keeps its count, which works because no request succeeds before the last test.
beforeEach(() => shown.mockClear());

const request = (answer: Partial<AxiosResponse> | undefined, config = {}) =>
  http.get('/offers', {
    ...config,
    adapter: async (sent) => {
      // Without an error code, `failureMessage` can't take this for an unreadable response, so a
      // 403 without a body falls through to these words.
      throw new AxiosError('Own words of the client', undefined, sent, {}, answer as AxiosResponse);
    },
  });

test.each([
  ['a known status', { status: 404 }, 'Whoops, something is wrong, try again later'],
  ['a server error', { status: 503 }, 'Server error. Please, try again later.'],
  ['an unknown status', { status: 403 }, 'Own words of the client'],
  ['a lost response', undefined, 'Own words of the client'],
  ['a response with a message', { status: 422, data: { message: 'The fee is too high' } }, 'The fee is too high'],
  ['a response with an empty message', { status: 422, data: { message: '' } }, 'Wrong type of data. Please, check all the fields.'],
  ['a response without JSON', { status: 500, data: '<html>' }, 'Server error. Please, try again later.'],
  ["a firewall's page", { status: 403, data: '<html>' }, 'Server error. Please, try again later.'],
])('%s shows the right message and still rejects', async (_, answer, message) => {
  await expect(request(answer)).rejects.toThrow();
  expect(shown).toHaveBeenCalledWith({ message });
});

test('a request canceled by the app shows no message', async () => {
  // axios rejects an aborted request before it calls an adapter, so none is needed here.
  await expect(http.get('/offers', { signal: AbortSignal.abort() })).rejects.toThrow('canceled');
  expect(shown).not.toHaveBeenCalled();
});

test('a request whose caller handles errors itself shows no message', async () => {
  await expect(request({ status: 500 }, { errorHandle: false })).rejects.toThrow();
  expect(shown).not.toHaveBeenCalled();
});

test('the message disappears only after the same request has succeeded', async () => {
  const succeed = (url: string) =>
    http.get(url, { adapter: async (config) => ({ data: {}, status: 200, statusText: '', headers: {}, config }) });
  await expect(request({ status: 500 })).rejects.toThrow();
  await succeed('/projects');
  expect(takenAway).not.toHaveBeenCalled();
  await succeed('/offers');
  // The first success has cleared the remembered failure, so this one finds nothing to take away.
  await succeed('/offers');
  expect(takenAway).toHaveBeenCalledTimes(1);
});
