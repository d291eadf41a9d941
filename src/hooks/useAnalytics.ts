import { createContext, useContext } from 'react';
import { type Analytics, startAnalytics } from '../platform/analytics';

export const AnalyticsContext = createContext<Analytics>(startAnalytics(''));

/** The analytics service itself; for single events take `useTrackEvent`. */
export const useAnalytics = () => useContext(AnalyticsContext);
