import { AxiosError, type AxiosRequestConfig, type AxiosResponse, isAxiosError, isCancel } from 'axios';
import { isPage, readRequestError } from '../utils/requestError';
import { showSnackbar, takeFailureAway } from '../utils/snackbar';
import { http } from './http';
import { hasLoggedOut } from './session';

const messages: Readonly<Record<number, string>> = {
  401: 'Unauthorized',
  404: 'Whoops, something is wrong, try again later',
  405: 'Action not allowed',
  422: 'Wrong type of data. Please, check all the fields.',
};

/**
 * Shows a message for every failed request, unless its caller handles it or the cleaner has logged out since. The request still rejects.
 * The message disappears as soon as the same request succeeds.
 */
export function reportFailedRequests() {
  let lastFailed: { name: string; at: number } | undefined;
  const forgetFailure = (response: AxiosResponse) => {
    if (lastFailed && nameOf(response.config) === lastFailed.name) {
      takeFailureAway(lastFailed.at);
      lastFailed = undefined;
    }
    return response;
  };
  http.interceptors.response.use(forgetFailure, (error: unknown) => {
    if (isAxiosError(error) && !isCancel(error)) lastFailed = { name: nameOf(error.config), at: Date.now() };
    const config = isAxiosError(error) ? error.config : undefined;
    const isTold = config?.errorHandle !== false && !hasLoggedOut(config?.headers.Authorization);
    // A request that the app has cancelled hasn't failed.
    if (isTold && !isCancel(error)) showSnackbar({ message: failureMessage(error) });
    return Promise.reject(error);
  });
}

const nameOf = (config?: AxiosRequestConfig) => `${config?.method} ${config?.url}`;

/** Returns the message for a failed request, also for callers that show it themselves. */
export function failureMessage(error: unknown): string {
  const { status = 0, message = messages[status], body } = readRequestError(error) ?? {};
  if (message) return message;
  const isUnreadable = isPage(body) || (isAxiosError(error) && error.code === AxiosError.ERR_BAD_RESPONSE);
  if (status >= 500 || isUnreadable) return 'Server error. Please, try again later.';
  return (error instanceof Error && error.message) || 'Network Error.';
}
