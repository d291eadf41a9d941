/*
 * Checks separators and decimals: text that already has a comma isn't a number and stays
 * unchanged, while a whole bound loses its decimals.
 */
import { formatBound, formatMoney } from './money';

test.each([
  [12.5, '12.50'],
  ['85', '85.00'],
  [999.99, '999.99'],
  ['1172.83', '1,172.83'],
  [1234567.8, '1,234,567.80'],
  [-1018.5, '-1,018.50'],
  ['1,234.50', '1,234.50'],
])('%p is written as %s', (amount, text) => expect(formatMoney(amount)).toBe(text));

test.each([
  [10, '10'],
  [1500, '1,500'],
  ['80.00', '80'],
  [1999.5, '1,999.50'],
])('the bound %p is written as %s', (bound, text) => expect(formatBound(bound)).toBe(text));
