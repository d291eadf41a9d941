/** Cached, because creating a formatter is slow, and lists of dates would do it in each render. */
const clocks = new Map<string, Intl.DateTimeFormat | undefined>();

/** Returns how many minutes the time zone is ahead of UTC at this moment, or undefined if the device doesn't know the zone. */
export function offsetIn(timeZone: string, date: Date): number | undefined {
  if (!clocks.has(timeZone)) clocks.set(timeZone, createClock(timeZone));
  const clock = clocks.get(timeZone);
  if (!clock || Number.isNaN(date.getTime())) return undefined;

  const shown = Object.fromEntries(clock.formatToParts(date).map(({ type, value }) => [type, Number(value)]));
  const { year = 0, month = 1, day, hour, minute } = shown;
  return Math.round((Date.UTC(year, month - 1, day, hour, minute) - Math.floor(date.getTime() / 60_000) * 60_000) / 60_000);
}

function createClock(timeZone: string) {
  const digits = 'numeric';
  try {
    return new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      year: digits,
      month: digits,
      day: digits,
      hour: digits,
      minute: digits,
    });
  } catch {
    return undefined;
  }
}
