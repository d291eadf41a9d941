/*
 * Starts analytics when the provider mounts, in a state initializer so that rerenders keep the
 * same instance, and shares it through context.
 */
import { type ReactNode, useState } from 'react';
import { AnalyticsContext } from '../hooks/useAnalytics';
import { startAnalytics } from '../platform/analytics';
import { segmentApiKey } from '../utils/config';

export function AnalyticsProvider({ children }: { children: ReactNode }) {
  const [analytics] = useState(() => startAnalytics(segmentApiKey));
  return <AnalyticsContext.Provider value={analytics}>{children}</AnalyticsContext.Provider>;
}
