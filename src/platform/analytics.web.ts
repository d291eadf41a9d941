/*
 * In a browser, both calls do nothing, whatever the key.
 */
import type { Analytics } from './analytics';

export const startAnalytics = (_writeKey: string): Analytics => ({ track: () => {}, identify: () => {} });
