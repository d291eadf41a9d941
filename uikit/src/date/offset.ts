/** Making one takes long: lists of dates and pickers would wait for it each time they are drawn. */
const clocks = new Map<string, Intl.DateTimeFormat | undefined>();

/** How many minutes the zone's clock is ahead of UTC at that moment; nothing for a zone that the device doesn't know. */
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
