import type { EventProperties } from '../platform/analytics';
import { useAnalytics } from './useAnalytics';

type TrackedEvent = { eventName: string; properties?: EventProperties };

/** Returns a function that sends events to the analytics service. It never throws. */
export function useTrackEvent() {
  const analytics = useAnalytics();
  return ({ eventName, properties }: TrackedEvent) => {
    try {
      analytics.track(eventName, { ...properties, timestamp: new Date().toISOString() });
    } catch (error) {
      console.error('Error tracking event:', error);
    }
  };
}
