import axios, { AxiosError, type AxiosResponse, type CreateAxiosDefaults } from 'axios';
import { isPage } from '../utils/requestError';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** If false, a failure doesn't show the app-wide error message, because the caller handles it. */
    errorHandle?: boolean;
    /** Whether the request is part of a log-in. A refusal then means wrong credentials, not an expired session. */
    isLogIn?: boolean;
    /** Expected type of the response body. Any other response is treated as a failed request. */
    answer?: 'record' | 'recordWithId' | 'list';
    /** Lists that the record must contain, as paths like `data.items`. The server sends an empty record as `[]`, which lacks them. */
    lists?: readonly string[];
    /** Lists in which a row's position has a meaning, as paths; '' is the whole response. They keep their `null` rows. */
    positional?: readonly string[];
  }
}

/** Option for loading data. If false, a failure is only reported to the caller. */
export type ErrorHandling = { errorHandle: boolean };

/**
 * Creates a client for a REST API. Requests time out after 30 seconds; uploads use `UPLOAD_TIMEOUT`. A web page is a failure,
 * because a hotel's Wi-Fi answers every request with its log-in page.
 */
export function createClient(config?: CreateAxiosDefaults) {
  const client = axios.create({
    timeout: 30_000,
    timeoutErrorMessage: 'Network Error.',
    // Logged failures are sent to the monitoring service, so hide credentials and request bodies.
    redact: ['authorization', 'data'],
    ...config,
  });
  client.interceptors.response.use((response) => {
    const { answer, lists = [], positional = [] } = response.config;
    closeGaps(
      response.data,
      positional.map((name) => valueAt(response.data, name)),
    );
    const isWhole = answer
      ? isAnswer[answer](response.data) && lists.every((name) => Array.isArray(valueAt(response.data, name)))
      : !isPage(response.data);
    if (!isWhole) throw unexpected(response);
    return response;
  });
  return client;
}

/** Client for Zelmo's own API. */
export const http = createClient();

export const UPLOAD_TIMEOUT = 5 * 60 * 1000;

const isAnswer = {
  list: Array.isArray,
  // The server sends an empty record as [].
  record: (body: unknown) => typeof body === 'object' && body !== null && !(Array.isArray(body) && body.length > 0),
  recordWithId: (body: { id?: unknown } | null) => Boolean(body?.id),
};

/** Removes the `null` entries that the server may leave in a list for deleted rows. */
function closeGaps(value: unknown, positional: unknown[]) {
  if (typeof value !== 'object' || value === null) return;
  // In a list of numbers or texts, null may have a meaning.
  const holdsRows = Array.isArray(value) && !positional.includes(value) && value.every((row) => typeof row === 'object');
  if (holdsRows) for (let i = value.indexOf(null); i >= 0; i = value.indexOf(null, i)) value.splice(i, 1);
  for (const inner of Object.values(value)) closeGaps(inner, positional);
}

const valueAt = (record: unknown, name: string) =>
  name.split('.').reduce((value, key) => (key ? (value as Record<string, unknown> | null | undefined)?.[key] : value), record);

const unexpected = (response: AxiosResponse) =>
  new AxiosError(
    `The answer is no ${response.config.answer ?? 'API response'}`,
    AxiosError.ERR_BAD_RESPONSE,
    response.config,
    response.request,
    response,
  );

/**
 * Builds a request path. Each value becomes one encoded segment, so that an id from a link or push message can't lead to another endpoint.
 */
export function path(literals: TemplateStringsArray, ...values: (string | number)[]): string {
  return literals.reduce((built, literal, i) => built + segment(values[i - 1]) + literal);
}

function segment(value: string | number | undefined): string {
  const text = String(value ?? '');
  if (text === '' || text === '.' || text === '..') throw new Error(`not a path segment: "${text}"`);
  return encodeURIComponent(text);
}
