import { AxiosError, type AxiosResponse } from 'axios';
import { offerSnackbar } from '../utils/snackbar';
import { http } from './http';
import { reportFailedRequests } from './requestErrors';

const shown = jest.fn();
const takenAway = jest.fn();
offerSnackbar(shown, takenAway);
reportFailedRequests();
beforeEach(() => shown.mockClear());

const request = (answer: Partial<AxiosResponse> | undefined, config = {}) =>
  http.get('/offers', {
    ...config,
    adapter: async (sent) => {
      throw new AxiosError('Own words of the client', undefined, sent, {}, answer as AxiosResponse);
    },
  });

test.each([
  ['a known status', { status: 404 }, 'Whoops, something is wrong, try again later'],
  ['a status of the server itself', { status: 503 }, 'Server error. Please, try again later.'],
  ['a status without words of ours', { status: 403 }, 'Own words of the client'],
  ['no answer', undefined, 'Own words of the client'],
  ["the server's own message", { status: 422, data: { message: 'The fee is too high' } }, 'The fee is too high'],
  ['an empty message', { status: 422, data: { message: '' } }, 'Wrong type of data. Please, check all the fields.'],
  ['a body that is no record', { status: 500, data: '<html>' }, 'Server error. Please, try again later.'],
])('%s is shown, and the caller still gets the failure', async (_, answer, message) => {
  await expect(request(answer)).rejects.toThrow();
  expect(shown).toHaveBeenCalledWith({ message });
});

test('a request that the app has called off shows nothing', async () => {
  await expect(http.get('/offers', { signal: AbortSignal.abort() })).rejects.toThrow('canceled');
  expect(shown).not.toHaveBeenCalled();
});

test('a request whose caller tells of the failure itself shows nothing', async () => {
  await expect(request({ status: 500 }, { errorHandle: false })).rejects.toThrow();
  expect(shown).not.toHaveBeenCalled();
});

test('the message goes once the same request has succeeded, not any other', async () => {
  const succeed = (url: string) =>
    http.get(url, { adapter: async (config) => ({ data: {}, status: 200, statusText: '', headers: {}, config }) });
  await expect(request({ status: 500 })).rejects.toThrow();
  await succeed('/projects');
  expect(takenAway).not.toHaveBeenCalled();
  await succeed('/offers');
  await succeed('/offers');
  expect(takenAway).toHaveBeenCalledTimes(1);
});
