import { useEffect, useEffectEvent, useState } from 'react';
import { useInterval } from '../../../hooks/useInterval';
import { getAvailableLocales } from '../../../utils/locale';
import { defaultLocale } from '../../../utils/translation';

/** Replaces the index once the cleaner has chosen a language. */
export const PICKED = -1;

/** Selects the next language every three seconds, until the cleaner picks one. */
export function useLanguageCarousel(isShown: boolean) {
  const [codes] = useState(() => getAvailableLocales().map(({ code }) => code));
  const [selected, setSelected] = useState({ locale: defaultLocale, index: codes.indexOf(defaultLocale) });
  const { startInterval, stopInterval } = useInterval();

  const showNext = () =>
    setSelected(({ index }) => {
      const next = (index + 1) % codes.length;
      return { locale: codes[next] ?? defaultLocale, index: next };
    });
  const turn = useEffectEvent((on: boolean) => (on ? startInterval(showNext, 3000) : stopInterval()));
  useEffect(() => turn(isShown), [isShown]);

  return {
    selectedLocale: selected.locale,
    selectedLocaleIndex: selected.index,
    pickLocale(locale: string) {
      stopInterval();
      setSelected({ locale, index: PICKED });
    },
  };
}
