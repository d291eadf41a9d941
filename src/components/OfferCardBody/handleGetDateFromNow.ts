import { dateLocaleOf, dayjs } from '../../utils/date';
import { currentLocale } from '../../utils/translation';

/** How long ago a moment was, in the cleaner's language. */
export function handleGetDateFromNow(sentAt: string | null | undefined, localeCode: string) {
  if (!sentAt) return '';
  return dayjs(sentAt)
    .locale(dateLocaleOf(localeCode || currentLocale()))
    .fromNow();
}
