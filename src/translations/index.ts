import type { Texts } from './texts';

/** String tables by locale code. Each is loaded on first use, so that the app starts with only one language. */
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
