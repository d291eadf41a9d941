import type { Dayjs } from 'dayjs';
import { dayjs } from './dayjs';
import { offsetIn } from './offset';

/** An instant, or a text; one without an offset is a clock time. */
export type DateValue = Date | Dayjs | string;

/**
 * The date that a picker starts from: it shows on the device what the zone's clock shows, cut to the minute.
 * Without a value it is the last given fallback, else now.
 */
export function getInitialDateTimeWithTimezone(
  value: DateValue | null | undefined,
  timezone?: string,
  firstFallback?: Date,
  secondFallback?: Date,
): Date {
  const fallback = secondFallback ?? firstFallback;
  if (!value && fallback) return fallback;

  const date = value instanceof Date ? value : dayjs(value || undefined).toDate();
  const offset = timezone ? offsetIn(timezone, date) : undefined;
  if (offset === undefined) return date;

  const isClockTime = typeof value === 'string' && value !== '' && !endsWithOffset.test(value);
  const clock = isClockTime ? dayjs.utc(value) : dayjs.utc(date).add(offset, 'minutes');
  return new Date(clock.year(), clock.month(), clock.date(), clock.hour(), clock.minute());
}

/** The way back: the instant at which the zone's clock shows, on that day, what the date shows on the device. */
export function fixDateTimeWithTimezone(date: Date, timezone?: string): Date {
  const offset = timezone ? offsetIn(timezone, date) : undefined;
  if (offset === undefined || offset === -date.getTimezoneOffset()) return new Date(date);
  return dayjs.tz(dayjs(date).format('YYYY-MM-DDTHH:mm:ss.SSS'), timezone).toDate();
}

const endsWithOffset = /(Z|[+-]\d\d:?\d\d)$/i;
