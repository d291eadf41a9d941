import { storage } from '../platform/storage';
import { calendarNames, cleanDateFormatted, dayjs, formatMomentDate } from './date';
import { getLocaleCode, getLocaleId, setLocale } from './locale';
import { resetNavigation } from './resetNavigation';
import { currentLocale, setCurrentLocale } from './translation';

const write = jest.spyOn(storage, 'setItem');
const read = jest.spyOn(storage, 'getItem');
jest.spyOn(console, 'error').mockImplementation();
beforeEach(() => setCurrentLocale('en'));

test('a chosen language reaches texts, dates and the next start', async () => {
  await setLocale('xbr');
  expect([currentLocale(), getLocaleCode(), dayjs.locale()]).toEqual(['xbr', 'pt-br', 'pt-br']);

  setCurrentLocale('en');
  const done = jest.fn();
  await resetNavigation(done);
  expect(currentLocale()).toBe('xbr');
  expect(done).toHaveBeenCalledTimes(1);
});

test('a full storage keeps no language from being switched', async () => {
  write.mockRejectedValueOnce(new Error('full'));
  await setLocale('fr');
  expect([currentLocale(), dayjs.locale()]).toEqual(['fr', 'fr']);
});

test('the start goes on when the stored language cannot be read', async () => {
  read.mockRejectedValueOnce(new Error('broken'));
  const done = jest.fn();
  await resetNavigation(done);
  expect(done).toHaveBeenCalledTimes(1);
});

test('the platform gets the default for a language that it does not know', () => {
  expect([getLocaleId('xbr'), getLocaleId('pt')]).toEqual([3, 1]);
});

test.each([
  ['en', 'Tue, Jul 2'],
  ['es', 'mar, jul 2'],
  ['fr', 'mar, juil 2'],
  ['xbr', 'ter, jul 2'],
])('in %s a date reads "%s"', (code, text) => {
  setCurrentLocale(code);
  expect(formatMomentDate('2024-07-02', 'ddd, MMM D')).toBe(text);
});

test('a date with a zone of its own keeps it', () => {
  expect(formatMomentDate(dayjs.tz('2024-07-02 23:30', 'America/New_York'), 'MMM D, HH:mm')).toBe('Jul 2, 23:30');
});

test('a text that is formatted already is cleaned alike', () => {
  setCurrentLocale('fr');
  expect(cleanDateFormatted('Juil. 2')).toBe('juil 2');
});

test("calendars get a language's names, from Sunday on", () => {
  const { monthNames, dayNamesShort } = calendarNames('xbr');
  expect([monthNames[0], dayNamesShort[0]]).toEqual(['janeiro', 'dom']);
});
