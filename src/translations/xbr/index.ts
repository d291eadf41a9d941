import type { Texts } from '../texts';

/** Brazilian Portuguese; what is missing here reads English. */
export const xbr: Texts = {};
