import axios, { AxiosError, type AxiosResponse, type CreateAxiosDefaults } from 'axios';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** With false the caller tells of a failure itself: no app-wide message appears. */
    errorHandle?: boolean;
    /** Part of a log-in: a refusal is about who asks, not about a session that has ended. */
    isLogIn?: boolean;
    /** What the answer is at the top. Anything else fails like a refused request, and never reaches a screen. */
    answer?: 'record' | 'list';
    /** The lists that a record must hold, by names like `data.items`: the platform writes one without anything as []. */
    lists?: readonly string[];
    /** Lists in which a row's position has a meaning, named like `lists`; '' is the whole response. They keep their `null` rows. */
    positional?: readonly string[];
  }
}

/** For a load: with false nobody hears of its failure but the caller. */
export type ErrorHandling = { errorHandle: boolean };

/**
 * A client of a REST API. A request without an answer ends after half a minute; an upload has `UPLOAD_TIMEOUT`.
 * An answer that isn't JSON has failed: a hotel's Wi-Fi sends its log-in page in place of everything.
 */
export function createClient(config?: CreateAxiosDefaults) {
  const client = axios.create({
    timeout: 30_000,
    timeoutErrorMessage: 'Network Error.',
    responseType: 'json',
    transitional: { silentJSONParsing: false },
    // The monitoring service reads each failure that is logged, as text.
    redact: ['authorization', 'data'],
    ...config,
  });
  client.interceptors.response.use((response) => {
    const { answer, lists = [], positional = [] } = response.config;
    closeGaps(
      response.data,
      positional.map((name) => valueAt(response.data, name)),
    );
    const isWhole = !answer || (isAnswer[answer](response.data) && lists.every((name) => Array.isArray(valueAt(response.data, name))));
    if (!isWhole) throw unexpected(response);
    return response;
  });
  return client;
}

/** The one client of the platform's own API. */
export const http = createClient();

export const UPLOAD_TIMEOUT = 5 * 60 * 1000;

const isAnswer = {
  list: Array.isArray,
  // The platform writes an empty record as [].
  record: (body: unknown) => typeof body === 'object' && body !== null && !(Array.isArray(body) && body.length > 0),
};

/** Of a row that was deleted the platform's list may still hold a null. */
function closeGaps(value: unknown, positional: unknown[]) {
  if (typeof value !== 'object' || value === null) return;
  // Among numbers or texts it may stand for something.
  const holdsRows = Array.isArray(value) && !positional.includes(value) && value.every((row) => typeof row === 'object');
  if (holdsRows) for (let i = value.indexOf(null); i >= 0; i = value.indexOf(null, i)) value.splice(i, 1);
  for (const inner of Object.values(value)) closeGaps(inner, positional);
}

const valueAt = (record: unknown, name: string) =>
  name.split('.').reduce((value, key) => (key ? (value as Record<string, unknown> | null | undefined)?.[key] : value), record);

const unexpected = (response: AxiosResponse) =>
  new AxiosError(`The answer is no ${response.config.answer}`, AxiosError.ERR_BAD_RESPONSE, response.config, response.request, response);

/**
 * A request path in which every value becomes one encoded segment, so that
 * no id from a link or a push message can lead to another endpoint.
 */
export function path(literals: TemplateStringsArray, ...values: (string | number)[]): string {
  return literals.reduce((built, literal, i) => built + segment(values[i - 1]) + literal);
}

function segment(value: string | number | undefined): string {
  const text = String(value ?? '');
  if (text === '' || text === '.' || text === '..') throw new Error(`not a path segment: "${text}"`);
  return encodeURIComponent(text);
}
