/*
 * Checks the conversion to time zones together with the formatting, including invalid dates.
 */
import { formatMomentDate, inZone } from './date';

// The first two moments are an hour apart but both read 01:30, because the clocks are set back
// between them. The last two rows expect a device in a zone that is at -04:00 in July.
test.each([
  ['2024-11-03T05:30:00Z', 'America/New_York', 'Nov 3, 01:30 -04:00'],
  ['2024-11-03T06:30:00Z', 'America/New_York', 'Nov 3, 01:30 -05:00'],
  ['2024-07-02T22:30:00Z', 'Asia/Kolkata', 'Jul 3, 04:00 +05:30'],
  ['2024-07-02T22:30:00-04:00', 'Europe/London', 'Jul 3, 03:30 +01:00'],
  ['2024-12-31T23:59:59Z', 'UTC', 'Dec 31, 23:59 +00:00'],
  ['2024-07-02T22:30:00Z', null, 'Jul 2, 18:30 -04:00'],
  ['2024-07-02T22:30:00Z', 'Nowhere/Land', 'Jul 2, 18:30 -04:00'],
])('formats %s in the zone %s', (moment, zone, text) => expect(formatMomentDate(inZone(moment, zone), 'MMM D, HH:mm Z')).toBe(text));

test.each(['soon', null, undefined])('formats the invalid date %s as ""', (date) => expect(formatMomentDate(date, 'MMM D')).toBe(''));
