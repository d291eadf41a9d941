import { dateEntries, dateWindow, hourEntries } from './entries';

const june = (day: number, hour = 10) => new Date(2025, 5, day, hour);

test.each([
  ['no bounds', {}, 'May 16, 2025', 'Jul 14, 2025'],
  ['a near minimum', { minimumDate: june(5) }, 'Jun 05, 2025', 'Aug 03, 2025'],
  ['a far minimum', { minimumDate: june(-25) }, 'May 16, 2025', 'Jul 14, 2025'],
  ['a near maximum', { maximumDate: june(20) }, 'Apr 22, 2025', 'Jun 20, 2025'],
  ['a far maximum', { maximumDate: june(46) }, 'May 16, 2025', 'Jul 14, 2025'],
  ['both bounds at any hour', { minimumDate: june(10, 18), maximumDate: june(20, 18) }, 'Jun 10, 2025', 'Jun 20, 2025'],
  [
    'both bounds across a clock change',
    { minimumDate: new Date(2025, 2, 1), maximumDate: new Date(2025, 10, 30) },
    'Mar 01, 2025',
    'Nov 30, 2025',
  ],
])('offers the right days with %s', (_, bounds, first, last) => {
  const days = dateEntries(dateWindow(june(15), bounds), 'en');
  expect([days.at(0)?.label, days.at(days.length - 1)?.label]).toEqual([first, last]);
});

test.each([
  ['AM-PM', '12 01 11 12 01 11'],
  ['24h', '00 01 11 12 13 23'],
] as const)('labels the hours of the %s clock', (format, labels) => {
  const hours = hourEntries(format);
  expect([0, 1, 11, 12, 13, 23].map((hour) => hours[hour]?.label).join(' ')).toBe(labels);
});
