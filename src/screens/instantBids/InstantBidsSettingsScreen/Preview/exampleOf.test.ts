/*
 * Checks `exampleOf` for both bid types and both home sizes, on the payout and on the separate
 * parts.
 */
import { BID_TYPES } from '../steps';
import { exampleOf } from './exampleOf';

const template = { beds: 1, bathrooms: 1, amount: '100.00' };
/**
 * Mixes numbers and strings on purpose of coverage: both forms must be converted before the sum,
 * or `+` would join strings.
 */
const additionalFees = { feePerExtraBed: 10, feePreExtraBathroom: '15.00', feePerExtraDistanceUnit: 2 };

// Standard project: 100 + 10 + 15 + 4 = 129, less 5% is 122.55. Hourly: 3 × 25 + 4 = 79, which
// leaves 75.05, without beds or bathrooms.
test.each([
  ['project', BID_TYPES.PER_PROJECT, 100, [122.55, 161.5]],
  ['hour', BID_TYPES.PER_HOUR, 25, [75.05, 90.25]],
])('the payout per %s is calculated for a standard and a larger home', (_, bidType, amount, received) => {
  const settings = { template: { ...template, amount }, additionalFees, bidType };
  expect([exampleOf(settings), exampleOf(settings, true)].map((example) => Number(example.received.toFixed(2)))).toEqual(received);
});

test('the example of a larger home includes all additional fees', () => {
  expect(exampleOf({ template, additionalFees, bidType: BID_TYPES.PER_PROJECT }, true)).toMatchObject({
    beds: 2,
    bathrooms: 2,
    distance: 10,
    parts: { cleaning: 100, beds: 20, bathrooms: 30, distance: 20 },
  });
});
