import axios from 'axios';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** With false the caller tells of a failure itself: no app-wide message appears. */
    errorHandle?: boolean;
  }
}

/** The one client of the platform's REST API. A request without an answer ends after half a minute; an upload sets its own `timeout`. */
export const http = axios.create({ timeout: 30_000, timeoutErrorMessage: 'Network Error.' });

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
