import axios, { AxiosError, type AxiosResponse } from 'axios';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** With false the caller tells of a failure itself: no app-wide message appears. */
    errorHandle?: boolean;
    /** What the answer is at the top. Anything else fails like a refused request, and never reaches a screen. */
    answer?: 'record' | 'list';
  }
}

/**
 * The one client of the platform's REST API. A request without an answer ends after half a minute; an upload has `UPLOAD_TIMEOUT`.
 * An answer that isn't JSON has failed: a hotel's Wi-Fi sends its log-in page in place of everything.
 */
export const http = axios.create({
  timeout: 30_000,
  timeoutErrorMessage: 'Network Error.',
  responseType: 'json',
  transitional: { silentJSONParsing: false },
});

export const UPLOAD_TIMEOUT = 5 * 60 * 1000;

http.interceptors.response.use((response) => {
  const { answer } = response.config;
  if (answer && !isAnswer[answer](response.data)) throw unexpected(response);
  return response;
});

const isAnswer = {
  list: Array.isArray,
  // The platform writes an empty record as [].
  record: (body: unknown) => typeof body === 'object' && body !== null && !(Array.isArray(body) && body.length > 0),
};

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
