import type { Dayjs } from 'dayjs';
import { dayjs } from './dayjs';
import { offsetIn, reliableZone } from './offset';

/** A string without a UTC offset is a local time in the picker's time zone. */
export type DateValue = Date | Dayjs | string;

/**
 * Returns the initial date of a picker, shifted so that the device shows the zone's local time, without seconds. Without a value, returns
 * the last fallback, or the current time.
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
 * Reverses the shift of `getInitialDateTimeWithTimezone`. When clocks go back, one hour occurs twice: then returns the moment closer to
 * `former`.
 */
export function fixDateTimeWithTimezone(date: Date, timezone?: string, former?: DateValue | null): Date {
  const offset = timezone ? offsetIn(timezone, date) : undefined;
  if (!timezone || offset === undefined) return new Date(date);
  const isOwnZone = offset === -date.getTimezoneOffset();
  const instant = isOwnZone ? new Date(date) : dayjs.tz(dayjs(date).format('YYYY-MM-DDTHH:mm:ss.SSS'), reliableZone(timezone)).toDate();
  return former ? nearest(withSameClock(instant, timezone), dayjs(former).valueOf()) : instant;
}

const HOUR = 3_600_000;

/** Returns the moment, and another one an hour away if it has the same local time. */
function withSameClock(instant: Date, timezone: string): Date[] {
  const clockAt = (time: Date) => time.getTime() + (offsetIn(timezone, time) ?? 0) * 60_000;
  return [0, -HOUR, HOUR].map((step) => new Date(instant.getTime() + step)).filter((time) => clockAt(time) === clockAt(instant));
}

const nearest = (times: Date[], wanted: number) =>
  times.reduce((near, time) => (Math.abs(time.getTime() - wanted) < Math.abs(near.getTime() - wanted) ? time : near));

const endsWithOffset = /(Z|[+-]\d\d:?\d\d)$/i;
