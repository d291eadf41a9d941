/*
 * Sends a photo or video through the platform's uploader and turns the outcome into either an
 * answer with a 2xx status or a logged error that is thrown again. Because the upload bypasses
 * `http`, the default headers are copied over and an expired session is renewed here, with one
 * repeat of the upload. Error statuses become an `UploadError`, which then takes the same
 * reporting path as a failure of the uploader itself. Reading the stored item out of the answer's
 * body is a separate, synchronous step that the caller runs afterwards, with its own error
 * message.
 */
import { isUnanswered } from '../platform/noAnswer';
import { type UploadAnswer, upload } from '../platform/upload';
import { apiUrl } from '../utils/config';
import { logError } from '../utils/logError';
import { PHOTO_FAILED } from '../utils/media/processImage';
import { parseObjectValuesToString } from '../utils/splitData';
import { http } from './http';
import type { StoredMedia } from './job';
import { hasLoggedOut, renewSession } from './session';

export type MediaUpload = {
  /** Path on the server. */
  endpoint: string;
  fieldName: string;
  mimeType: string;
  /**
   * Only the part after the last slash is logged, so 'file:/a.jpg' appears in the log as 'a.jpg'.
   */
  uri: string;
  /**
   * Values may be of any type here; they are converted to strings just before sending. Leaving the
   * field out sends an empty set.
   */
  parameters?: Readonly<Record<string, unknown>>;
};

/** Uploads a photo or video, even while the app is in the background. A failure shows a message and still rejects. */
export async function uploadMediaInBackground({ endpoint, parameters = {}, ...file }: MediaUpload): Promise<UploadAnswer> {
  // Taken once, before the first attempt. The `Authorization` value kept here identifies the
  // session the upload began with, and both the renewal and the logout check below depend on that
  // old value, even if the defaults of `http` change during the upload.
  const headers = commonHeaders();
  // The argument is spread after the common headers, so a renewed `Authorization` replaces the old
  // one. Without an argument, the headers go out as they were captured.
  const send = (authorization = {}) =>
    upload(apiUrl + endpoint, {
      ...file,
      headers: { ...headers, ...authorization },
      parameters: parseObjectValuesToString(parameters),
    });
  try {
    const first = await send();
    // Only a 401 triggers a renewal. If the renewal fails, its error is logged rather than thrown,
    // so that the upload is still reported with its own 401.
    const Authorization = first.status === 401 && (await renewSession(headers.Authorization).catch(logError));
    // The upload is repeated at most once: a second 401 is not renewed again but fails the status
    // check below. With no new authorization, the first answer is judged as it is.
    const answer = Authorization ? await send({ Authorization }) : first;
    // The uploader resolves for error statuses too, so they have to be turned into errors here.
    // Accepted are 200 to 299; a 304, for example, fails. Throwing inside the `try` sends the
    // error through `report`.
    if (answer.status < 200 || answer.status >= 300) throw new UploadError(endpoint, answer);
    return answer;
  } catch (error) {
    // If the session the upload began with has since been logged out, the failure is still logged
    // but shows no message, as nobody is waiting for the result any more.
    report(error, endpoint, file.uri, !hasLoggedOut(headers.Authorization));
    throw error;
  }
}

/** Returns the first photo or video in a response. If there is none, shows a message and throws. */
export function readUploadedMedia<Answer>(body: string, listOf: (answer: Answer) => StoredMedia[] | undefined): StoredMedia {
  try {
    // A missing list counts as an empty one, so both reach the explicit error below. Invalid JSON,
    // or a callback that fails on an unexpected shape, throws on this line and ends in the same
    // `catch`.
    const [stored] = listOf(JSON.parse(body)) ?? [];
    if (!stored) throw new Error('Invalid server response format');
    return stored;
  } catch (error) {
    logError(error, { userMessage: PHOTO_FAILED });
    throw error;
  }
}

/** Default headers of `http`, without those that have no value. */
const commonHeaders = () =>
  parseObjectValuesToString(Object.fromEntries(Object.entries(http.defaults.headers.common).filter(([, value]) => value !== undefined)));

/** Error for an upload with an error status, server errors included. */
export class UploadError extends Error {
  /**
   * `report` uses this number to choose the message for the user.
   */
  readonly status: number;
  /**
   * `data` is the parsed body: null if the body was empty, or an object with `parseError` and
   * `rawBody` if it was not JSON.
   */
  readonly response: { status: number; data: unknown };
  readonly context: { endpoint: string; status: number; responseMessage: string };

  constructor(endpoint: string, { status, body }: UploadAnswer) {
    super('Upload failed');
    const data = parse(body);
    this.status = status;
    this.response = { status, data };
    // The optional access is needed because an empty body gives null. The body
    // '{"message":"Full"}' gives 'Full', while HTML or a body without `message` gives the default
    // text. The cast checks nothing at run time.
    this.context = { endpoint, status, responseMessage: (data as { message?: string } | null)?.message ?? 'No message provided' };
  }
}

/**
 * Doesn't throw on a malformed body, since it runs while an `UploadError` is being built and a
 * syntax error here would hide the status. The text '<html>' comes back as an object whose
 * `rawBody` is '<html>'.
 */
function parse(body: string): unknown {
  if (!body) return null;
  try {
    return JSON.parse(body);
  } catch {
    return { parseError: true, rawBody: body };
  }
}

/**
 * Holds only the statuses with a text of their own. The type promises a string for any key, but a
 * lookup of 503 or 'unknown' gives undefined, which `report` relies on to move on to its other
 * texts.
 */
const messages: Readonly<Record<number | string, string>> = {
  413: 'Image is too large. Please try a smaller image.',
  500: 'Server error. Please try again later.',
};

/**
 * Logs the failure and leaves the throwing to the caller. `isAwaited` decides only whether a
 * message for the user goes along with the log entry.
 */
function report(error: unknown, endpoint: string, uri: string, isAwaited: boolean) {
  // Anything can be thrown in JavaScript, so a value that is not an `Error` is wrapped to obtain a
  // name and a message. The original value is still the one passed to `logError`.
  const { name, message } = error instanceof Error ? error : new Error(String(error));
  const status = error instanceof UploadError ? error.status : 'unknown';
  // The status text comes first, then the network text, then the general one. An upload that got
  // no answer has the status 'unknown', finds no entry in `messages` and so reaches the network
  // check.
  const userMessage = messages[status] ?? (isUnanswered(error) ? 'Network error. Please check your connection.' : PHOTO_FAILED);
  // Spreading `false` adds nothing, so after a logout the `userMessage` key is absent rather than
  // set to undefined.
  logError(error, {
    ...(isAwaited && { userMessage }),
    attributes: {
      endpoint,
      status,
      errorType: name,
      errorSummary: message,
      fileName: uri.split('/').pop() ?? '',
    },
  });
}
