import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { http } from './http';

type Answer = { status?: number; data?: unknown; headers?: Record<string, string> } | 'no connection';

/**
 * For tests: replaces the network with these responses, by method and URL without `params`. Other requests get an empty record. Returns an
 * array that collects the requests.
 */
export function answerRequests(answers: Readonly<Record<string, Answer | undefined>>) {
  const asked: { request: string; body: unknown; config: InternalAxiosRequestConfig }[] = [];
  http.defaults.adapter = async (config) => {
    const request = `${config.method?.toUpperCase()} ${http.getUri(config)}`;
    asked.push({
      request,
      body: typeof config.data === 'string' && config.data.startsWith('{') ? JSON.parse(config.data) : config.data,
      config,
    });
    const answer = answers[`${config.method?.toUpperCase()} ${config.url}`] ?? {};
    if (answer === 'no connection') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    const response = { data: {}, status: 200, statusText: '', headers: {}, ...answer, config };
    if (config.validateStatus?.(response.status) ?? true) return response;
    throw new AxiosError('Refused', undefined, config, undefined, response);
  };
  return asked;
}

/** Returns the field names of a sent form, in order. */
export const fieldNames = (body: unknown) => [...(body as Iterable<[name: string, value: unknown]>)].map(([name]) => name);
