import type { Texts } from '../texts';

/** Spanish; what is missing here reads English. */
export const es: Texts = {};
