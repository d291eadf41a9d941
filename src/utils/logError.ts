import { isAxiosError } from 'axios';
import { monitoring } from '../platform/monitoring';
import { appEnv } from './config';
import { showSnackbar } from './snackbar';

type Attributes = Readonly<Record<string, unknown>>;

export type LogErrorOptions = {
  /** Additional data for the monitoring service. Must not contain secrets. */
  attributes?: Attributes;
  /** Message for the cleaner, shown for `timeout` milliseconds (default: 5000). */
  userMessage?: string;
  timeout?: number;
};

/** Logs an error, and shows `userMessage` if there is one. Never throws. */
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

/** The monitoring service only accepts plain values, so objects and lists are sent as JSON. */
const flat = (attributes: Attributes) =>
  Object.fromEntries(
    Object.entries(attributes).map(([name, value]) => [name, isPlain(value) ? value : (JSON.stringify(value) ?? String(value))]),
  );

const isPlain = (value: unknown): value is string | number | boolean => ['string', 'number', 'boolean'].includes(typeof value);

/** Returns only what can't contain secrets: no headers, no bodies, and the path without codes and parameters. */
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
