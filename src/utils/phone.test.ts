/*
 * Checks the way of a phone number through the input: a stored number is split into parts, typed
 * text is applied to an empty input, and the parts are joined again.
 */
import { internationalNumber, isPossibleNumber, noPhone, phoneFieldValue, typeDigits } from './phone';

test.each([
  ['+493012345678', { digits: '3012345678', country: 'DE', callingCode: '49' }],
  ['+447700900123', { digits: '7700900123', country: 'GB', callingCode: '44' }],
  ['415 555', { ...noPhone, digits: '415555' }],
  [null, noPhone],
])('the phone input shows the stored number %p as %j', (stored, typed) => {
  expect(phoneFieldValue(stored)).toEqual(typed);
});

// A leading zero is dropped for a valid British number but kept for an Italian one, where it
// belongs to the number. The incomplete "07400" keeps its zero too.
test.each([
  ['44', '07400123456', '+447400123456'],
  ['1', '13055550142', '+13055550142'],
  ['39', '0236618300', '+390236618300'],
  ['44', '07400', '+4407400'],
  ['44', '', ''],
])('with code +%s, the digits "%s" become "%s"', (callingCode, digits, number) => {
  expect(internationalNumber({ ...noPhone, callingCode, digits })).toBe(number);
});

// "+44 79" is too short to set a country, so the "+" stays in the digits and no number is
// compared.
test.each([
  ['(305) 555-0142', '+13055550142', true],
  ['+44 7911 123456', '+447911123456', true],
  ['0049 30 12345678', '+493012345678', true],
  ['(+39) 312 345 6789', '+393123456789', true],
  ['\u202a+39 312 345 6789', '+393123456789', true],
  ['555 0142', '+15550142', false],
  ['+44 79', undefined, false],
  ['1 305 555 0142', '+13055550142', true],
  ['06 12 34 56 78', '+10612345678', false],
])('with code +1, the text "%s" becomes %s', (text, number, isPossible) => {
  const typed = typeDigits(noPhone, text);
  expect(isPossibleNumber(typed)).toBe(isPossible);
  if (number) expect(internationalNumber(typed)).toBe(number);
});
