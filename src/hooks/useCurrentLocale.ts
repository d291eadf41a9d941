import { useSyncExternalStore } from 'react';
import { currentLocale, onLocaleChange } from '../utils/translation';

/** The current language's code, for components that format dates or choose pictures by it: they follow a change. */
export const useCurrentLocale = () => useSyncExternalStore(onLocaleChange, currentLocale);
