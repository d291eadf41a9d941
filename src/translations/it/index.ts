import type { Texts } from '../texts';

/** Italian; what is missing here reads English. */
export const it: Texts = {};
