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

/**
 * The way back: the instant at which the zone's clock shows, on that day, what the date shows on the device. In autumn an hour comes
 * twice: then the one nearer to the former value is meant.
 */
export function fixDateTimeWithTimezone(date: Date, timezone?: string, former?: DateValue | null): Date {
  const offset = timezone ? offsetIn(timezone, date) : undefined;
  if (!timezone || offset === undefined) return new Date(date);
  const isOwnZone = offset === -date.getTimezoneOffset();
  const instant = isOwnZone ? new Date(date) : dayjs.tz(dayjs(date).format('YYYY-MM-DDTHH:mm:ss.SSS'), timezone).toDate();
  return former ? nearest(withSameClock(instant, timezone), dayjs(former).valueOf()) : instant;
}

const HOUR = 3_600_000;

/** The instant, and the one an hour away at which the zone's clock shows the same. */
function withSameClock(instant: Date, timezone: string): Date[] {
  const clockAt = (time: Date) => time.getTime() + (offsetIn(timezone, time) ?? 0) * 60_000;
  return [0, -HOUR, HOUR].map((step) => new Date(instant.getTime() + step)).filter((time) => clockAt(time) === clockAt(instant));
}

const nearest = (times: Date[], wanted: number) =>
  times.reduce((near, time) => (Math.abs(time.getTime() - wanted) < Math.abs(near.getTime() - wanted) ? time : near));

const endsWithOffset = /(Z|[+-]\d\d:?\d\d)$/i;
