import type { ConfigType } from 'dayjs';
import { dateLocaleOf, dayjs } from '../utils/date';
import { useCurrentLocale } from './useCurrentLocale';
import { useNow } from './useNow';

/** Tells how far a moment is from now, in the app's language: "2 hours ago", "in 3 days"; nothing without a moment. */
export function useFromNow() {
  const locale = useCurrentLocale();
  const now = useNow();
  // `now` moves on only each minute. Against it what happened since would lie ahead: "in a few seconds".
  return (date: ConfigType) => (date ? dayjs(date).locale(dateLocaleOf(locale)).from(Math.max(now, Date.now())) : '');
}
