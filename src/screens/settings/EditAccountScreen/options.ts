import { calendarNames } from '../../../utils/date';
import { locales } from '../../../utils/locale';
import type { Option } from '../../../utils/option';
import type { Translate } from '../../../utils/translation';

export const getLanguageOptions = (): Option<string>[] => locales.map(({ code, display }) => ({ value: code, label: display }));

export const getUsesMilitaryTimeOptions = (): Option<number>[] => [
  { value: 0, label: 'AM-PM' },
  { value: 1, label: '24 hours' },
];

/** Returns Sunday and Monday in this language. */
export const getFirstDayOfTheWeekOptions = (locale: string): Option<number>[] =>
  calendarNames(locale)
    .dayNames.slice(0, 2)
    .map((label, value) => ({ value, label }));

export const getUsesMilesOptions = (t: Translate): Option<number>[] => [
  { value: 1, label: t('miles') },
  { value: 0, label: t('kilometers') },
];
