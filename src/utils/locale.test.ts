/*
 * Follows a language choice through `setLocale` into the current language, Day.js and storage, and
 * back out of storage through `resetNavigation`. The storage methods are spied on so that single
 * calls can fail. The hook below resets just the current language, so a test that depends on an
 * empty storage clears it first.
 */
import { localisation } from '../platform/localisation';
import { storage } from '../platform/storage';
import { calendarNames, cleanDateFormatted, dayjs, formatMomentDate } from './date';
import { followDeviceLocale, getLocaleCode, getLocaleId, localeKey, setLocale } from './locale';
import { resetNavigation } from './resetNavigation';
import { currentLocale, setCurrentLocale } from './translation';

const write = jest.spyOn(storage, 'setItem');
const read = jest.spyOn(storage, 'getItem');
jest.spyOn(console, 'error').mockImplementation();
beforeEach(() => setCurrentLocale('en'));

test('a new language applies to texts, dates and the next start', async () => {
  await setLocale('xbr');
  expect([currentLocale(), getLocaleCode(), dayjs.locale()]).toEqual(['xbr', 'pt-br', 'pt-br']);

  // Changes the language in memory while storage still holds 'xbr', so the start has to read the
  // stored choice.
  setCurrentLocale('en');
  const done = jest.fn();
  await resetNavigation(done);
  expect(currentLocale()).toBe('xbr');
  expect(done).toHaveBeenCalledTimes(1);
});

// Only the part before the hyphen counts: "pt" finds 'xbr' through its date locale 'pt-br'. No
// language matches "pl", so `setLocale` gets undefined and leaves 'en' in place.
test.each([
  ['es-US', 'es'],
  ['pt-BR', 'xbr'],
  ['pl-PL', 'en'],
])('without a chosen language, a link switches a phone in %s to "%s"', async (device, code) => {
  jest.spyOn(localisation, 'locale').mockReturnValue(device);
  await storage.removeItem(localeKey);
  await followDeviceLocale();
  expect(currentLocale()).toBe(code);

  // A stored choice wins over the device, even if it is the default language.
  setCurrentLocale('en');
  await storage.removeItem(localeKey);
  await setLocale('en');
  await followDeviceLocale();
  expect(currentLocale()).toBe('en');
});

test('the language changes even if storing it fails', async () => {
  // Day.js and the texts are switched before the write, so its failure is merely logged.
  write.mockRejectedValueOnce(new Error('full'));
  await setLocale('fr');
  expect([currentLocale(), dayjs.locale()]).toEqual(['fr', 'fr']);
});

test("the app starts even if the stored language can't be read", async () => {
  read.mockRejectedValueOnce(new Error('broken'));
  const done = jest.fn();
  await resetNavigation(done);
  expect(done).toHaveBeenCalledTimes(1);
});

test('the server gets the default language instead of an unknown one', () => {
  expect([getLocaleId('xbr'), getLocaleId('pt')]).toEqual([3, 1]);
});

test.each([
  ['en', 'Tue, Jul 2'],
  ['es', 'mar, jul 2'],
  ['fr', 'mar, juil 2'],
  ['xbr', 'ter, jul 2'],
])('in %s the date is "%s"', (code, text) => {
  setCurrentLocale(code);
  expect(formatMomentDate('2024-07-02', 'ddd, MMM D')).toBe(text);
});

test('a date with its own time zone keeps it', () => {
  // 23:30 in New York is already July 3 in UTC, so a conversion would change the day as well.
  expect(formatMomentDate(dayjs.tz('2024-07-02 23:30', 'America/New_York'), 'MMM D, HH:mm')).toBe('Jul 2, 23:30');
});

test('a French month loses its dot and capital letter', () => {
  setCurrentLocale('fr');
  expect(cleanDateFormatted('Juil. 2')).toBe('juil 2');
});

test('calendar names are translated, with Sunday first', () => {
  const { monthNames, dayNamesShort } = calendarNames('xbr');
  expect([monthNames[0], dayNamesShort[0]]).toEqual(['janeiro', 'dom']);
});
