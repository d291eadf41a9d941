import { createContext, useContext } from 'react';
import { type Analytics, startAnalytics } from '../platform/analytics';

export const AnalyticsContext = createContext<Analytics>(startAnalytics(''));

/** Returns the analytics service. To send single events, use `useTrackEvent`. */
export const useAnalytics = () => useContext(AnalyticsContext);
