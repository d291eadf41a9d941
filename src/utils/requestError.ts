import { isAxiosError } from 'axios';

export type RequestError = {
  /** HTTP status. Missing if there was no response. */
  status?: number;
  /** The server's message for the cleaner, if there is one. */
  message?: string;
  body?: unknown;
};

/** Returns the details of a failed request, or `undefined` for any other error, which is a bug and shouldn't be caught. */
export function readRequestError(error: unknown): RequestError | undefined {
  if (!isAxiosError<unknown>(error)) return undefined;
  const { status, data: body } = error.response ?? {};
  return { status, message: messageOf(body), body };
}

function messageOf(body: unknown) {
  const message = typeof body === 'object' && body !== null && 'message' in body ? body.message : undefined;
  return typeof message === 'string' && message !== '' ? message : undefined;
}

/** The server's status codes for accepting all offers: some overlap with accepted projects, or there are none. */
export const SOME_OVERLAP = 506;
export const NOTHING_TO_ACCEPT = 507;

/** Whether the server refused the request. False for lost connections and server errors. */
export function isRefusal(error: unknown): boolean {
  const { status = 0 } = readRequestError(error) ?? {};
  return (status >= 400 && status < 500) || status === SOME_OVERLAP || status === NOTHING_TO_ACCEPT;
}

/** HTML pages don't come from the server, but from something in front of it, like a firewall. */
export const isPage = (body: unknown) => typeof body === 'string' && /<[a-z!/][^>]*>/i.test(body);

const isTurnedAway = (error: unknown) => isPage(readRequestError(error)?.body);

/** Whether the server checked the request and rejected its content. After too many attempts, it doesn't check. */
export const isFoundWrong = (error: unknown) => isRefusal(error) && readRequestError(error)?.status !== 429 && !isTurnedAway(error);

/** Whether the record no longer exists or isn't the cleaner's any more, so that a retry would fail too. */
export const isGone = (error: unknown) => [403, 404, 410].includes(statusOf(error)) && !isTurnedAway(error);

/** Errors of uploads have a status too. */
const statusOf = (error: unknown) => readRequestError(error)?.status ?? (error as { status?: number } | undefined)?.status ?? 0;

/** Whether the action no longer fits, because its record is gone or has changed. */
export const isOutdated = (error: unknown) => isGone(error) || statusOf(error) === 409;

/** Returns the server's reason for a refusal: the first field error, or else the message. */
export function refusalText(body: unknown): string | undefined {
  const { errors, message } = (body ?? {}) as { errors?: unknown; message?: unknown };
  const [first] = typeof errors === 'object' && errors !== null ? Object.values(errors) : [];
  return [first, message].map((text) => String(text ?? '')).find((text) => text !== '');
}
