import { generateCalendarMatrix } from './calendarMatrix';
import { yearsAround } from './yearsAround';

test('a month starts on its weekday and has no empty weeks', () => {
  const [labels, first, ...others] = generateCalendarMatrix(new Date(2026, 1, 14), 'en');
  expect(labels?.join('')).toBe('SMTWTFS');
  expect(first).toEqual([1, 2, 3, 4, 5, 6, 7].map((day) => new Date(2026, 1, day)));
  expect(others).toHaveLength(3);

  const march = generateCalendarMatrix(new Date(2025, 2, 1), 'en');
  expect(march[1]).toEqual([...Array(6).fill(undefined), new Date(2025, 2, 1)]);
  expect(march).toHaveLength(7);
});

test.each([
  [undefined, undefined, 2015, 2034],
  [2020, undefined, 2020, 2039],
  [undefined, 2026, 2007, 2026],
  [2020, 2029, 2020, 2029],
  [2020, 2024, 2020, 2024],
  [2000, 2050, 2015, 2034],
])('in 2025, with bounds %p and %p, the years run from %p to %p', (minimum, maximum, first, last) => {
  const date = (year?: number) => (year ? new Date(year, 6) : undefined);
  const years = yearsAround(2025, { minimumDate: date(minimum), maximumDate: date(maximum) });
  expect([years[0], years.at(-1)]).toEqual([first, last]);
});
