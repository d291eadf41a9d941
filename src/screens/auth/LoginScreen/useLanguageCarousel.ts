import { useEffect, useEffectEvent, useState } from 'react';
import { useInterval } from '../../../hooks/useInterval';
import { getAvailableLocales } from '../../../utils/locale';
import { defaultLocale } from '../../../utils/translation';

/** In place of the index: somebody has chosen the language. */
export const PICKED = -1;

/** The language that the list speaks: every three seconds the next one, until somebody picks theirs. */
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
