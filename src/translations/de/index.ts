import type { Texts } from '../texts';

/** German; what is missing here reads English. */
export const de: Texts = {};
