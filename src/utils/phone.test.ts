import { internationalNumber, noPhone, typedPhone } from './phone';

test.each([
  ['+493012345678', { digits: '3012345678', country: 'DE', callingCode: '49' }],
  ['415 555', { ...noPhone, digits: '415555' }],
  [null, noPhone],
])('the stored number %p stands in the phone input as %j', (stored, typed) => {
  expect(typedPhone(stored)).toEqual(typed);
});

test.each([
  ['44', '07400123456', '+447400123456'],
  ['1', '13055550142', '+13055550142'],
  ['39', '0236618300', '+390236618300'],
  ['44', '07400', '+4407400'],
  ['44', '', ''],
])('behind +%s the digits "%s" make "%s"', (callingCode, digits, number) => {
  expect(internationalNumber({ ...noPhone, callingCode, digits })).toBe(number);
});
