import type { ConfigType } from 'dayjs';
import { dateLocaleOf, dayjs } from '../utils/date';
import { useCurrentLocale } from './useCurrentLocale';
import { useNow } from './useNow';

/** Returns a function that formats a date relative to now, e.g. "2 hours ago" or "in 3 days". Without a date, the text is empty. */
export function useFromNow() {
  const locale = useCurrentLocale();
  const now = useNow();
  // `now` is up to a minute old. Compared with it, a more recent date would be in the future.
  return (date: ConfigType) => (date ? dayjs(date).locale(dateLocaleOf(locale)).from(Math.max(now, Date.now())) : '');
}
