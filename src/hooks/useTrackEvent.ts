import type { EventProperties } from '../platform/analytics';
import { useAnalytics } from './useAnalytics';

type TrackedEvent = { eventName: string; properties?: EventProperties };

/** Sends events to the analytics service. A failure there never reaches the screen. */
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
