/** Cached, because creating a formatter is slow, and lists of dates would do it in each render. */
const clocks = new Map<string, Intl.DateTimeFormat | undefined>();

/** Returns how many minutes the time zone is ahead of UTC at this moment, or undefined if the device doesn't know the zone. */
export const offsetIn = (timeZone: string, date: Date): number | undefined => deviceOffsetIn(reliableZone(timeZone), date);

/** Zones of Brazil and Mexico that gave up summer time in 2019 and 2022, each with an older zone that has the same time all year. */
const steadyZones: Readonly<Record<string, string | undefined>> = {
  'America/Bahia_Banderas': 'America/Costa_Rica',
  'America/Chihuahua': 'America/Costa_Rica',
  'America/Merida': 'America/Costa_Rica',
  'America/Mexico_City': 'America/Costa_Rica',
  'America/Monterrey': 'America/Costa_Rica',
  'America/Mazatlan': 'America/Phoenix',
  'America/Sao_Paulo': 'America/Fortaleza',
  'America/Campo_Grande': 'America/Manaus',
  'America/Cuiaba': 'America/Manaus',
};

const SUMMER_TIME_IN_MEXICO = -5 * 60;
let isOutdated: boolean | undefined;

/** Returns the zone to ask the device for: another one with the same time if the device, e.g. with Android 9, still expects summer time. */
export function reliableZone(timeZone: string): string {
  const steady = steadyZones[timeZone];
  if (!steady) return timeZone;
  isOutdated ??= deviceOffsetIn('America/Mexico_City', new Date('2023-07-01')) === SUMMER_TIME_IN_MEXICO;
  return isOutdated ? steady : timeZone;
}

function deviceOffsetIn(timeZone: string, date: Date): number | undefined {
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
