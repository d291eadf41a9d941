import { isAxiosError } from 'axios';

export type RequestError = {
  /** What the server answered with; absent when no answer came. */
  status?: number;
  /** The server's own words for the cleaner, when it sent any. */
  message?: string;
  body?: unknown;
};

/** What a failed request tells, or nothing when the failure is no request's: a bug, which is not to be caught. */
export function readRequestError(error: unknown): RequestError | undefined {
  if (!isAxiosError<unknown>(error)) return undefined;
  const { status, data: body } = error.response ?? {};
  return { status, message: messageOf(body), body };
}

function messageOf(body: unknown) {
  const message = typeof body === 'object' && body !== null && 'message' in body ? body.message : undefined;
  return typeof message === 'string' && message !== '' ? message : undefined;
}

/** The platform's answers to a cleaner who accepts all offers at once: some overlap accepted projects, or there is none. */
export const SOME_OVERLAP = 506;
export const NOTHING_TO_ACCEPT = 507;

/** Whether the server has answered and doesn't want it so; a lost connection and a failing server are something else. */
export function isRefusal(error: unknown): boolean {
  const { status = 0 } = readRequestError(error) ?? {};
  return (status >= 400 && status < 500) || status === SOME_OVERLAP || status === NOTHING_TO_ACCEPT;
}

/** A page comes from what stands in front of the platform, like a firewall. */
export const isPage = (body: unknown) => typeof body === 'string' && /<[a-z!/][^>]*>/i.test(body);

const isTurnedAway = (error: unknown) => isPage(readRequestError(error)?.body);

/** Whether the platform has looked at what was sent, and finds it wrong. After too many attempts it doesn't look. */
export const isFoundWrong = (error: unknown) => isRefusal(error) && readRequestError(error)?.status !== 429 && !isTurnedAway(error);

/** Another try would end the same: what was asked for is no longer there, or no longer the cleaner's. */
export const isGone = (error: unknown) => [403, 404, 410].includes(statusOf(error)) && !isTurnedAway(error);

/** An upload's failure has its status too. */
const statusOf = (error: unknown) => readRequestError(error)?.status ?? (error as { status?: number } | undefined)?.status ?? 0;

/** What was pressed no longer fits: what it is about is gone, or stands otherwise by now. */
export const isOutdated = (error: unknown) => isGone(error) || statusOf(error) === 409;

/** The platform's reason for a refusal: the first of the fields that it names, else its message. */
export function refusalText(body: unknown): string | undefined {
  const { errors, message } = (body ?? {}) as { errors?: unknown; message?: unknown };
  const [first] = typeof errors === 'object' && errors !== null ? Object.values(errors) : [];
  return [first, message].map((text) => String(text ?? '')).find((text) => text !== '');
}
