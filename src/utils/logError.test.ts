/*
 * Checks the three outputs of `logError`: the console, the snackbar and the monitoring service.
 * The console and the service are replaced by mocks, and a mock registered as the snackbar
 * receives the messages.
 */
import { AxiosError, AxiosHeaders } from 'axios';
import { monitoring } from '../platform/monitoring';
import { logError } from './logError';
import { registerSnackbar } from './snackbar';

// `logError` calls the monitoring service in production only.
jest.mock('./config', () => ({ appEnv: 'production' }));
jest.mock('../platform/monitoring', () => ({ monitoring: { recordError: jest.fn() } }));

const logged = jest.spyOn(console, 'error').mockImplementation();
const shown = jest.fn();
registerSnackbar(shown);

test('a failed request is logged without anything secret', () => {
  // Each field carries something that must not be logged. In the path, "3.0" passes as a number,
  // while "Xy12ab" mixes letters and digits and becomes "…".
  const config = {
    method: 'post',
    url: 'https://api.example/api/3.0/invites/verify-code/Xy12ab?token=t0ken',
    headers: new AxiosHeaders({ Authorization: 'Bearer t0ken' }),
    data: '{"password":"hunter2"}',
  };
  logError(new AxiosError('Request failed', undefined, config, {}, { status: 500, statusText: '', data: 't0ken', headers: {}, config }));
  const details = { method: 'post', path: '/api/3.0/invites/verify-code/…', status: 500 };
  expect(logged.mock.calls).toEqual([['Error details:', 'AxiosError', 'Request failed', details]]);
});

test('a message for the cleaner is shown as an error', () => {
  logError('no real error', { userMessage: 'Not uploaded' });
  expect(shown).toHaveBeenCalledWith({ type: 'error', message: 'Not uploaded', timeout: 5000 });
});

test('the monitoring service gets objects and lists as JSON', () => {
  const failure = new Error('Not uploaded');
  // `JSON.stringify(undefined)` returns undefined rather than text, so `uri` falls back to
  // `String`.
  logError(failure, { attributes: { projectId: 7, errorContext: { tries: [1, 2] }, uri: undefined } });
  expect(monitoring.recordError).toHaveBeenLastCalledWith(failure, { projectId: 7, errorContext: '{"tries":[1,2]}', uri: 'undefined' });
});
