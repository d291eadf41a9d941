import type { Texts } from '../texts';

/** French; what is missing here reads English. */
export const fr: Texts = {};
