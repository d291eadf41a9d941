import { correctNow } from '../utils/date';
import { isWithin } from '../utils/timing';
import { http } from './http';

declare module 'axios' {
  interface InternalAxiosRequestConfig {
    sentAt?: number;
  }
}

/** An answer that the phone has slept over tells an old time. */
const IN_TIME = 60_000;

/** Puts `now` right by the time that the platform's answers tell. A browser may hide that; then the phone's own clock counts. */
export function followPlatformClock() {
  let newest = 0;
  http.interceptors.request.use((request) => Object.assign(request, { sentAt: Date.now() }), null, { synchronous: true });
  http.interceptors.response.use((response) => {
    const { date } = response.headers;
    const time = Date.parse(date);
    const isTime = new Date(time).toUTCString() === date;
    // An older one than before comes from a cache.
    if (isTime && time > newest && isWithin(IN_TIME, response.config.sentAt ?? 0)) {
      newest = time;
      correctNow(time - Date.now());
    }
    return response;
  });
}
