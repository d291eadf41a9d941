import { AxiosError, type InternalAxiosRequestConfig } from 'axios';
import { http } from './http';

type Answer = { status?: number; data?: unknown; headers?: Record<string, string> } | 'no connection';

/**
 * For tests: answers by method and path, without the parameters, instead of the network; with an empty body where no answer is named.
 * Gives what is asked, in its order.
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

/** The names of a sent form's fields, in their order. */
export const fieldNames = (body: unknown) => [...(body as Iterable<[name: string, value: unknown]>)].map(([name]) => name);
