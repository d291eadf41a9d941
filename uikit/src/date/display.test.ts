import { formatDateToDisplay, getDaysInMonth, getMonthsShort, getPreferredTimeFormatByLocale, getWeekDaysInitials } from '.';

const afternoon = new Date(2024, 2, 5, 14, 7);

test.each([
  ['en', 'Mar 05, 2024', '2:07 PM'],
  ['es', '05 mar 2024', '14:07'],
  ['fr', 'le 05 mars 2024', '14h07'],
  ['de', '05. März 2024', '14:07'],
  ['it', '05 mar 2024', '14h07'],
  ['pt-br', '05 de mar de 2024', '14h07'],
])('the format of %s is %s, %s', (locale, date, time) => {
  expect(formatDateToDisplay(locale, false, afternoon)).toEqual({ date, time });
});

test('French months have no full stop', () => {
  expect(formatDateToDisplay('fr', false, new Date(2024, 0, 5)).date).toBe('le 05 janv 2024');
});

test('the 24-hour clock overrides a custom time format', () => {
  const formats = { date: 'D/M', time: 'h A' };
  expect(formatDateToDisplay('en', false, afternoon, formats)).toEqual({ date: '5/3', time: '2 PM' });
  expect(formatDateToDisplay('en', true, afternoon, formats)).toEqual({ date: '5/3', time: '14:07' });
});

test.each([
  ['en', 'AM-PM'],
  ['pt-br', '24h'],
  ['xbr', 'AM-PM'],
])('%s prefers %s times', (locale, format) => {
  expect(getPreferredTimeFormatByLocale(locale)).toBe(format);
});

test('names and month lengths are correct', () => {
  expect(getWeekDaysInitials('en').join('')).toBe('SMTWTFS');
  expect(getWeekDaysInitials('pt-br').join('')).toBe('DSTQQSS');
  expect(getMonthsShort('es').slice(0, 2)).toEqual(['ene', 'feb']);
  expect([getDaysInMonth(2024, 1), getDaysInMonth(2023, 1), getDaysInMonth(2024, 11)]).toEqual([29, 28, 31]);
});
