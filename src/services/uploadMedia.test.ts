/*
 * Exercises background uploads and the reading of their answers, with the platform's `upload`
 * replaced by a mock so that no request leaves the test. Each upload case queues one answer or one
 * rejection, calls `send`, then checks what the promise gives back and, for failures, which
 * snackbar text appears. The last table calls `readUploadedMedia` directly, since it needs only a
 * response body. One snackbar mock and the default headers of `http` are shared by all cases, so
 * the mock is reset before each of them.
 */
import { noAnswer } from '../platform/noAnswer';
import { upload } from '../platform/upload';
import { registerSnackbar } from '../utils/snackbar';
import { http } from './http';
import { readUploadedMedia, uploadMediaInBackground } from './uploadMedia';

// Jest hoists these mocks above the imports, so `uploadMedia` already receives the fake `upload`
// and the fixed base address when it loads.
jest.mock('../platform/upload', () => ({ upload: jest.fn() }));
jest.mock('../platform/buildValues', () => ({ buildValues: { apiUrl: 'https://api.example.com/' } }));

/**
 * The empty `date` must still reach `upload` as an empty string; the header test below checks that
 * it is not dropped.
 */
const send = () =>
  uploadMediaInBackground({
    endpoint: '/api/new',
    fieldName: 'file',
    mimeType: 'image/jpeg',
    uri: 'file:/a.jpg',
    parameters: { date: '' },
  });

const showSnackbar = jest.fn();
// Registered once for the whole file. `mockReset` clears the calls but keeps the same function
// object, so the registration stays valid between tests.
registerSnackbar(showSnackbar);

beforeEach(() => {
  showSnackbar.mockReset();
  // The failure cases log errors on purpose; the empty implementation keeps them out of the test
  // output.
  jest.spyOn(console, 'error').mockImplementation();
});

test('an upload has the right URL and the default request headers', async () => {
  // The header is set as the number 7 and expected below as the string '7', which covers the
  // conversion of header values. It also stays in the shared defaults for the tests that follow.
  Object.assign(http.defaults.headers.common, { 'Admin-Id': 7 });
  // Only one answer is queued, so a status of 201 must be accepted at the first attempt.
  jest.mocked(upload).mockResolvedValueOnce({ status: 201, headers: {}, body: '{}' });
  expect(await send()).toMatchObject({ status: 201, body: '{}' });
  // The mocked base address ends with a slash and the endpoint begins with one, yet the expected
  // URL has a single slash between them.
  expect(upload).toHaveBeenCalledWith('https://api.example.com/api/new', {
    uri: 'file:/a.jpg',
    fieldName: 'file',
    mimeType: 'image/jpeg',
    parameters: { date: '' },
    headers: { Accept: expect.any(String), 'Admin-Id': '7' },
  });
});

const general = 'Failed to upload image. Please try again.';

// The rows cover three kinds of body: an empty one becomes null, valid JSON is kept as parsed, and
// HTML is wrapped with a parse error mark. They also cover the choice of text: 413 and 500 have
// their own, while 503 falls back to the general one even though it is a server error.
test.each([
  [413, '', 'Image is too large. Please try a smaller image.', null, 'No message provided'],
  [500, '{"message":"Full"}', 'Server error. Please try again later.', { message: 'Full' }, 'Full'],
  [503, '<html>', general, { parseError: true, rawBody: '<html>' }, 'No message provided'],
])('status %d with the body "%s" shows "%s"', async (status, body, message, data, responseMessage) => {
  jest.mocked(upload).mockResolvedValueOnce({ status, headers: {}, body });
  // The rejection has to carry the status and the parsed body as well, because callers still
  // receive the error after the message was shown.
  await expect(send()).rejects.toMatchObject({ message: 'Upload failed', response: { status, data }, context: { responseMessage } });
  expect(showSnackbar).toHaveBeenCalledWith(expect.objectContaining({ message, type: 'error' }));
});

// Here `upload` itself rejects, so there is no status to look up. An error whose message is
// `noAnswer` counts as a network failure, and any other cause gets the general text.
test.each([
  [noAnswer, 'Network error. Please check your connection.'],
  ['File does not exist', general],
])('the upload error "%s" is shown as "%s"', async (cause, message) => {
  jest.mocked(upload).mockRejectedValueOnce(new Error(cause));
  await expect(send()).rejects.toThrow(cause);
  expect(showSnackbar).toHaveBeenCalledWith(expect.objectContaining({ message }));
});

// Each body fails at a different point: the empty list has no first item, null breaks the
// destructuring in the callback, and HTML is rejected by `JSON.parse`. All three must end in the
// same message.
test.each(['{"data":[]}', 'null', '<html>'])('an upload with the response %s fails with an error message', (body) => {
  expect(() => readUploadedMedia<{ data: [] }>(body, ({ data }) => data)).toThrow();
  expect(showSnackbar).toHaveBeenCalledWith(expect.objectContaining({ message: general, type: 'error' }));
});
