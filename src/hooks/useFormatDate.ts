import type { ConfigType } from 'dayjs';
import { formatMomentDate } from '../utils/date';
import { useCurrentLocale } from './useCurrentLocale';

/** Returns `formatMomentDate` for the current language. It changes with the language, so that open screens update their dates. */
export function useFormatDate() {
  const locale = useCurrentLocale();
  return (date: ConfigType, pattern: string) => formatMomentDate(date, pattern, locale);
}
