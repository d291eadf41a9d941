import { isEstimated, isStillProcessing } from './arrival';
import { fundsFromOtherSources } from './fundsFromOtherSources';

test.each([
  ['100', ['30', 50], '20.00'],
  // With floating-point numbers, the result would be -0.00.
  ['0.30', ['0.10', '0.20'], '0.00'],
  ['1151.05', ['1000.10', '150.95'], '0.00'],
  [80, ['98.50'], '-18.50'],
  [80, ['30', null], ''],
])('for a payout of %s with payments of %j, the rest from other sources is "%s"', (amount, details, rest) => {
  expect(
    fundsFromOtherSources(
      { amount },
      details.map((one) => ({ amount: one })),
    ),
  ).toBe(rest);
});

describe('only future arrival dates are estimates', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 4, 10) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2025-03-03', false],
    ['2025-03-04', false],
    ['2025-03-05', true],
    [undefined, false],
  ])('%s: %s', (arrival_date, expected) => expect(isEstimated({ arrival_date })).toBe(expected));
});

test.each([
  ['STILL Processing', true],
  ['2025-03-04', false],
  [undefined, false],
])('a payout with the date %s is still processing: %s', (arrival_date, expected) =>
  expect(isStillProcessing({ arrival_date })).toBe(expected),
);
