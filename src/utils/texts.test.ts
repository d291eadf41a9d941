/*
 * Checks the helpers for object keys, phone numbers and places with small inputs, including empty
 * ones.
 */
import { convertObjectKeysToCamelCase } from './objects';
import { formatPhoneNumberToCall, parseNumber, phoneInputDisposition } from './phone';
import { GetCityFromCustomStringMap } from './places';

// The city is found with or without a street, a country, or spaces around the hyphen.
test.each([
  ['Rua A, Boa Vista, Recife - PE, Brazil', 'Recife'],
  ['Rua A, Recife-PE', 'Recife'],
  ['Recife - PE', 'Recife'],
  ['', ''],
])('the city of "%s" is "%s"', (place, city) => {
  expect(GetCityFromCustomStringMap(place)).toBe(city);
});

// The underscore at the end of `line_` stays, `a__b` keeps one of its two, and the nested `c_d` is
// untouched.
test('only top-level keys are converted to camel case', () => {
  expect(convertObjectKeysToCamelCase({ first_name: 'a_b', line_: 1, a__b: { c_d: 2 } })).toEqual({
    firstName: 'a_b',
    line_: 1,
    a_b: { c_d: 2 },
  });
});

// A plus sign is added only if it is missing.
test.each([
  ['15550100', '+15550100'],
  ['+15550100', '+15550100'],
  ['', null],
])('"%s" is dialled as %s', (number, called) => {
  expect(formatPhoneNumberToCall(number)).toBe(called);
});

// Without a calling code there is no country to assume.
test('only international phone numbers are parsed', () => {
  expect(parseNumber('+13055550142')).toMatchObject({ country: 'US', countryCallingCode: '1', nationalNumber: '3055550142' });
  expect(parseNumber('3055550142')).toBeUndefined();
});

// The first number grows with the code's length, but is at least 2.
test.each([
  [undefined, 2],
  ['1', 2],
  ['351', 3],
])('the input for calling code %s has the width %s', (code, weight) => {
  expect(phoneInputDisposition(code)).toEqual([weight, 0, 4]);
});
