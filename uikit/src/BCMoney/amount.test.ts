import { digitsOf, writeAmount } from './amount';

const plain = { precision: 2, separator: '.', delimiter: ',' };
const european = { precision: 2, separator: ',', delimiter: '.' };
const whole = { ...plain, precision: 0 };

test.each([
  ['0.00', plain, '0'],
  ['', plain, '0'],
  [undefined, plain, '0'],
  [Number.NaN, plain, '0'],
  ['85', plain, '8500'],
  ['85.5', plain, '8550'],
  ['9.87', plain, '987'],
  ['0.05', plain, '5'],
  ['1,234.50', plain, '123450'],
  ['85.999', plain, '8600'],
  [7, plain, '700'],
  [85.5, plain, '8550'],
  [0.1 + 0.2, plain, '30'],
  [434.99999999999994, plain, '43500'],
  [1234, whole, '1234'],
  ['1234,50', european, '123450'],
  ['1.234,50', european, '123450'],
  ['85.50', european, '8550'],
])('digitsOf reads the price %p', (price, marks, digits) => {
  expect(digitsOf(price, marks)).toBe(digits);
});

test.each([
  ['0', plain, '0.00'],
  ['12', plain, '0.12'],
  ['99999', plain, '999.99'],
  ['123456789', plain, '1,234,567.89'],
  ['123456789', european, '1.234.567,89'],
  ['1234', whole, '1,234'],
])('%s is written with separators', (digits, marks, text) => {
  expect(writeAmount(digits, marks)).toBe(text);
});
