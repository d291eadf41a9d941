/*
 * Checks how names, messages, dates and keys are reformatted for display or for the server.
 */
import { SplitData } from './splitData';
import { getPropertyOwnerShortnedName, onOneLine, toSnakeCase } from './wording';

// The key emoji takes two UTF-16 units, so 29 letters and the emoji have length 31. It is dropped
// whole, not cut in half.
test.each([
  [undefined, ''],
  ['a'.repeat(30), 'a'.repeat(30)],
  ['a'.repeat(31), `${'a'.repeat(30)}...`],
  [`${'a'.repeat(29)}🔑`, `${'a'.repeat(29)}...`],
])('the customer name %s is limited to 30 letters', (name, shown) => {
  expect(getPropertyOwnerShortnedName(name)).toBe(shown);
});

// A run of several line breaks becomes a single space.
test('line breaks become spaces', () => {
  expect(onOneLine('Dear Ruth,\r\n\r\nsee you\nsoon')).toBe('Dear Ruth, see you soon');
});

// Months count from 0 in `Date`, so 2 is March.
test('the parts of a date have leading zeros', () => {
  expect(SplitData(new Date(2024, 2, 5))).toEqual({ day: '05', month: '03', year: '2024' });
});

test.each([
  ['Cleaning Experience', 'cleaning_experience'],
  ['LIABILITY_INSURANCE', 'liability_insurance'],
  ['contactName', 'contact_name'],
])('the server gets %s as %s', (text, key) => {
  expect(toSnakeCase(text)).toBe(key);
});
