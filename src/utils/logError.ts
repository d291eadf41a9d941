import { isAxiosError } from 'axios';
import { monitoring } from '../platform/monitoring';
import { appEnv } from './config';
import { showSnackbar } from './snackbar';

type Attributes = Readonly<Record<string, unknown>>;

export type LogErrorOptions = {
  /** What the monitoring service is to know besides. Nothing secret. */
  attributes?: Attributes;
  /** Tells the cleaner, for `timeout` milliseconds; 5000 when not given. */
  userMessage?: string;
  timeout?: number;
};

/** Records a failure, and tells the cleaner when there is something to say. It never fails itself. */
export function logError(error: unknown, { attributes, userMessage, timeout = 5000 }: LogErrorOptions = {}) {
  try {
    const failure = error instanceof Error ? error : new Error(String(error));
    const details = { ...requestOf(error), ...attributes };
    console.error('Error details:', failure.name, failure.message, details);
    if (appEnv === 'production') monitoring.recordError(failure, flat(details));
    if (userMessage) showSnackbar({ type: 'error', message: userMessage, timeout });
  } catch (failure) {
    console.error('Error in logError:', failure);
  }
}

/** The monitoring service takes plain values only: records and lists go out as JSON text. */
const flat = (attributes: Attributes) =>
  Object.fromEntries(
    Object.entries(attributes).map(([name, value]) => [name, isPlain(value) ? value : (JSON.stringify(value) ?? String(value))]),
  );

const isPlain = (value: unknown): value is string | number | boolean => ['string', 'number', 'boolean'].includes(typeof value);

/** Of a request only what can't hold a secret: no headers, no bodies, and the path without codes and parameters. */
function requestOf(error: unknown): Attributes {
  if (!isAxiosError(error)) return {};
  const { method = 'get', url = '' } = error.config ?? {};
  return { method, path: pathWithoutCodes(url), status: error.response?.status ?? 'no answer' };
}

const plainSegment = /^([a-z][a-z-]*|\d+(\.\d+)?|)$/;

const pathWithoutCodes = (url: string) =>
  url
    .replace(/^\w+:\/\/[^/]*|[?#].*$/g, '')
    .split('/')
    .map((segment) => (plainSegment.test(segment) ? segment : '…'))
    .join('/');
