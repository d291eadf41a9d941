import { appEnv } from '../utils/config';
import { http } from './http';

const environments = ['production', 'quality', 'testing', 'development'];

/** Reports an event. Callers don't wait for it, and failures are ignored. */
export function track(eventName: string, properties?: Readonly<Record<string, unknown>> | null) {
  if (!environments.includes(appEnv)) return;
  http.post('/api/3.0/analytics/track', { eventName, ...(properties && { properties }) }, { errorHandle: false }).catch(() => {});
}
