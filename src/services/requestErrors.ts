import { AxiosError, type AxiosRequestConfig, type AxiosResponse, isAxiosError, isCancel } from 'axios';
import { readRequestError } from '../utils/requestError';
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
 * Tells the cleaner of every failed request, except those whose caller does it, and those from before a log-out.
 * The caller gets the failure all the same. As soon as the same request succeeds, the message goes.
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
    // What the app itself has called off has not failed.
    if (isTold && !isCancel(error)) showSnackbar({ message: failureMessage(error) });
    return Promise.reject(error);
  });
}

const nameOf = (config?: AxiosRequestConfig) => `${config?.method} ${config?.url}`;

/** What the cleaner reads of a failed request; for those whose caller tells of them itself. */
export function failureMessage(error: unknown): string {
  const { status = 0, message = messages[status] } = readRequestError(error) ?? {};
  if (message) return message;
  const isUnreadable = isAxiosError(error) && error.code === AxiosError.ERR_BAD_RESPONSE;
  if (status >= 500 || isUnreadable) return 'Server error. Please, try again later.';
  return (error instanceof Error && error.message) || 'Network Error.';
}
