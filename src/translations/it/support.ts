/*
 * Supplies the Italian title of the support screen, as `supportScreen.title`.
 */
import type { Texts } from '../texts';

export const support: Texts = {
  supportScreen: {
    title: 'Assistenza',
  },
};
