/*
 * Checks how requests refused with status 401 lead to a renewed session and a retry, or else to
 * the log-in. The interceptors run on the real `http`, while `server` replaces its adapter and
 * records what was asked. Before each test, the session of the previous one is ended and a new one
 * opened with "Bearer old", which `server` refuses by default. The tests then compare the recorded
 * requests, the snackbar messages and the log-out events.
 */
import { AxiosError } from 'axios';
import { upload } from '../platform/upload';
import { deviceEvents } from '../utils/deviceEvents';
import { registerPasswordQuestion } from '../utils/passwordQuestion';
import { readRequestError } from '../utils/requestError';
import { registerSnackbar } from '../utils/snackbar';
import { unsavedForms } from '../utils/unsavedForm';
import { requestAccountToken } from './auth';
import { http } from './http';
import { clearSessionHeaders, setSessionHeaders } from './requestDefaults';
import { reportFailedRequests } from './requestErrors';
import { openSession, repeatInNewSession } from './session';
import { uploadMediaInBackground } from './uploadMedia';

jest.mock('../platform/device', () => ({ device: { id: async () => 'device-1' } }));
jest.mock('../platform/secureStorage', () => ({ secureStorage: { getItem: async () => 'ana@example.com' } }));
jest.mock('../platform/upload', () => ({ upload: jest.fn() }));

const shown = jest.fn();
registerSnackbar(shown);
// Response interceptors run in the order in which they were added. The retry has to come first, so
// that a request that succeeds in the new session is never reported as failed.
repeatInNewSession();
reportFailedRequests();
const openLogIn = jest.fn();
/**
 * Also checks the order of events: forms must be able to save their drafts before the log-out
 * closes them.
 */
const keepForms = jest.fn(() => expect(openLogIn).not.toHaveBeenCalled());
deviceEvents.on('FormsCutOff', keepForms);
deviceEvents.on('onLogout', openLogIn);

const logInUrl = '/api/1.0/contractors/session-login?appType=cleaner';

/**
 * Simulates a server that has ended all sessions but `token`. `logIn` is its response when the device logs in again. Returns the requests
 * with their authorization.
 */
function server(logIn: number | 'no connection' = 200, beforeLogIn = () => {}, token = 'new') {
  const asked: [url: string, authorization: unknown][] = [];
  // The retry goes through another client, but it reuses the config of the refused request and
  // thus this adapter.
  http.defaults.adapter = async (config) => {
    const { url = '', headers } = config;
    asked.push([url, headers.Authorization ?? null]);
    if (url === logInUrl) beforeLogIn();
    if (url === logInUrl && logIn === 'no connection') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    // "/forbidden" is refused with any token, like a page that the cleaner may not see even in a
    // valid session.
    const isKnown = headers.Authorization === `Bearer ${token}` && url !== '/forbidden';
    const status = url === logInUrl ? Number(logIn) : isKnown ? 200 : 401;
    const response = { data: { token }, status, statusText: '', headers: {}, config };
    if (status === 200) return response;
    throw new AxiosError('Refused', undefined, config, undefined, response);
  };
  return asked;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  // Ends the previous test's session. This calls `openLogIn` too, so its count is cleared
  // afterwards, or `keepForms` would find an earlier call.
  deviceEvents.emit('onLogout');
  openLogIn.mockClear();
  clearSessionHeaders();
  // Must precede `openSession`, which stores the current header as the session's first
  // authorization. "Bearer old" also counts as logged out from earlier tests, but belonging to the
  // open session takes precedence.
  setSessionHeaders('Bearer old');
  openSession();
});

test('an expired session is renewed once for all refused requests', async () => {
  const asked = server();
  const answers = await Promise.all([http.get('/offers'), http.post('/bids', { price: 5 }), http.get('/projects')]);
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 200]);
  // The body is already serialized when the request is retried, so encoding it twice would show
  // here.
  expect(answers[1].config.data).toBe('{"price":5}');
  // The response to a slow request may arrive after the renewal.
  await http.get('/slow', { headers: { Authorization: 'Bearer old' } });
  // The null shows that the log-in is sent without the expired authorization.
  expect(asked.filter(([url]) => url === logInUrl)).toEqual([[logInUrl, null]]);
  expect([shown.mock.calls.length, openLogIn.mock.calls.length]).toEqual([0, 0]);
});

test('a request refused again in the new session causes no further retry or log-in', async () => {
  const asked = server();
  await expect(http.get('/forbidden')).rejects.toThrow('Refused');
  await expect(http.get('/forbidden')).rejects.toThrow('Refused');
  // The first call is refused, renews the session and is refused again by the client that doesn't
  // retry. The second is refused with the current token less than a minute after the renewal, so
  // it ends there.
  expect(asked.map(([url]) => url)).toEqual(['/forbidden', logInUrl, '/forbidden', '/forbidden']);
  expect(shown).toHaveBeenCalledWith({ message: 'Unauthorized' });
  expect(openLogIn).not.toHaveBeenCalled();
});

test("a session that expires again is renewed even if the phone's clock was set back", async () => {
  server();
  await http.get('/offers');
  server(200, undefined, 'newer');
  // The renewal now lies an hour in the future. A negative age must not count as "just now", or
  // the session couldn't be renewed for over an hour.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() - 3_600_000);
  expect((await http.get('/offers')).status).toBe(200);
  clock.mockRestore();
});

test.each([
  ["the session can't be renewed", 401, undefined, [logInUrl]],
  ['an admin session expires', 200, 501, []],
])('the log-in opens once when %s', async (_, status, adminId, logIns) => {
  // The authorization stays the same, so the session opened before the test still recognizes it.
  // With an admin id, no device log-in is tried, and the status 200 in that row is never used.
  setSessionHeaders('Bearer old', adminId);
  const asked = server(status);
  await Promise.allSettled([http.get('/offers'), http.get('/projects')]);
  expect([keepForms, openLogIn].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  expect(asked.map(([url]) => url)).toEqual(['/offers', '/projects', ...logIns]);
  // "Unauthorized" is missing because the log-out has already marked "Bearer old" as over when the
  // errors reach the reporting interceptor.
  expect(shown.mock.calls).toEqual([[{ type: 'info', message: 'Enter your password again' }]]);
});

test('the log-in waits until no form has unsaved changes', async () => {
  server(401);
  const letGo = unsavedForms.hold('ReviewScreen-1', () => {});
  await expect(http.get('/offers')).rejects.toThrow('Refused');
  expect(openLogIn).not.toHaveBeenCalled();
  expect(shown).toHaveBeenCalledWith({ message: 'Unauthorized' });
  letGo();
  // The failed renewal was discarded and `renewedAt` is still 0, so this refusal starts another
  // one, which now finds no unsaved form.
  await expect(http.get('/offers')).rejects.toThrow('Refused');
  expect(openLogIn).toHaveBeenCalledTimes(1);
});

test('entering the password over an unsaved form repeats the refused requests', async () => {
  const asked = server(401);
  const letGo = unsavedForms.hold('ReviewScreen-1', () => {});
  // The device's log-in is refused with 401, so the password question supplies the token, and
  // "new" is the one that the server accepts.
  const takeBack = registerPasswordQuestion(async () => 'new');
  const answers = await Promise.all([http.post('/reviews', { text: 'Kind people' }), http.get('/offers')]);
  expect(answers.map(({ status }) => status)).toEqual([200, 200]);
  expect(asked.filter(([url]) => url === logInUrl)).toHaveLength(1);
  expect([shown.mock.calls.length, openLogIn.mock.calls.length]).toEqual([0, 0]);
  letGo();
  takeBack();
});

test("a lost connection doesn't count as a refusal, and the next request renews the session", async () => {
  server('no connection');
  const error = await http.get('/offers').catch((reason) => reason);
  // The error of the failed log-in replaces the 401, so callers see a lost connection instead of a
  // refusal.
  expect(readRequestError(error)?.status).toBeUndefined();
  expect(shown).toHaveBeenCalledWith({ message: 'Network Error' });
  server();
  expect((await http.get('/offers')).status).toBe(200);
});

test('a log-out stops retries', async () => {
  // The log-out happens while the log-in is in flight. Although the log-in then succeeds, its
  // token is dropped because the session that asked for it is gone.
  const asked = server(200, () => deviceEvents.emit('onLogout'));
  await expect(http.get('/offers')).rejects.toThrow('Refused');
  expect(asked.map(([url]) => url)).toEqual(['/offers', logInUrl]);
  expect(http.defaults.headers.common.Authorization).toBe('Bearer old');
  expect(shown).not.toHaveBeenCalled();
});

test("a refused log-in isn't retried", async () => {
  const asked = server();
  await expect(requestAccountToken({ email: 'ana@example.com', password: 'wrong' })).rejects.toThrow('Refused');
  // A 401 for a wrong password must not start a renewal, even though a session is open.
  expect(asked).toHaveLength(1);
});

test('a photo is retried in the new session', async () => {
  server();
  // `upload` resolves even with status 401 and bypasses the adapter, so no interceptor can retry
  // it; `server` is only needed for the log-in.
  const answers = [401, 201].map((status) => ({ status, headers: {}, body: '{}' }));
  for (const answer of answers) jest.mocked(upload).mockResolvedValueOnce(answer);
  const photo = { endpoint: '/api/new', fieldName: 'file', mimeType: 'image/jpeg', uri: 'file:/a.jpg' };
  expect(await uploadMediaInBackground(photo)).toMatchObject({ status: 201 });
  expect(jest.mocked(upload).mock.calls.map(([, { headers }]) => headers.Authorization)).toEqual(['Bearer old', 'Bearer new']);
});
