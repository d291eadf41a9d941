import { useSyncExternalStore } from 'react';
import { currentTranslate, onLocaleChange } from '../utils/translation';

/** Returns the function that looks up texts. It changes with the language, so that open screens update. */
export const useT = () => useSyncExternalStore(onLocaleChange, currentTranslate);
