import { appEnv } from '../utils/config';
import { http } from './http';

const environments = ['production', 'quality', 'testing', 'development'];

/** Reports what the cleaner did. Costs its caller nothing: no waiting, and a failure is nobody's concern. */
export function track(eventName: string, properties?: Readonly<Record<string, unknown>> | null) {
  if (!environments.includes(appEnv)) return;
  http.post('/api/3.0/analytics/track', { eventName, ...(properties && { properties }) }, { errorHandle: false }).catch(() => {});
}
