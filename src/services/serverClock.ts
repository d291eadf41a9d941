import { correctNow } from '../utils/date';
import { isWithin } from '../utils/timing';
import { http } from './http';

declare module 'axios' {
  interface InternalAxiosRequestConfig {
    sentAt?: number;
  }
}

/** In milliseconds. The time in a later response may be outdated, e.g. if the device has slept. */
const IN_TIME = 60_000;

/** Corrects `now` with the time in the server's responses. If a browser hides it, the device's own clock is used. */
export function followServerClock() {
  let newest = 0;
  http.interceptors.request.use((request) => Object.assign(request, { sentAt: Date.now() }), null, { synchronous: true });
  http.interceptors.response.use((response) => {
    const { date } = response.headers;
    const time = Date.parse(date);
    const isTime = new Date(time).toUTCString() === date;
    // A response with an older time comes from a cache.
    if (isTime && time > newest && isWithin(IN_TIME, response.config.sentAt ?? 0)) {
      newest = time;
      correctNow(time - Date.now());
    }
    return response;
  });
}
