import type { Texts } from './texts';

/** The string tables by locale code. Each is read at its first use, so that the start pays for one language only. */
export const translations: Readonly<Record<string, Texts>> = {
  get de() {
    return (require('./de') as typeof import('./de')).de;
  },
  get en() {
    return (require('./en') as typeof import('./en')).en;
  },
  get es() {
    return (require('./es') as typeof import('./es')).es;
  },
  get fr() {
    return (require('./fr') as typeof import('./fr')).fr;
  },
  get it() {
    return (require('./it') as typeof import('./it')).it;
  },
  get xbr() {
    return (require('./xbr') as typeof import('./xbr')).xbr;
  },
};
