import { useSyncExternalStore } from 'react';
import { currentTranslate, onLocaleChange } from '../utils/translation';

/** The look-up of texts for components: a new function whenever the language changes, so that an open screen follows. */
export const useT = () => useSyncExternalStore(onLocaleChange, currentTranslate);
