import { useSyncExternalStore } from 'react';
import { currentLocale, onLocaleChange } from '../utils/translation';

/** Returns the current language code, and re-renders when it changes. */
export const useCurrentLocale = () => useSyncExternalStore(onLocaleChange, currentLocale);
