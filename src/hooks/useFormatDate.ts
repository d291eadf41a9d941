import type { ConfigType } from 'dayjs';
import { formatMomentDate } from '../utils/date';
import { useCurrentLocale } from './useCurrentLocale';

/** `formatMomentDate` for components: a new function whenever the language changes, so that the dates of an open screen follow. */
export function useFormatDate() {
  const locale = useCurrentLocale();
  return (date: ConfigType, pattern: string) => formatMomentDate(date, pattern, locale);
}
