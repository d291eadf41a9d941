import { noPhone, typedPhone } from './phone';

test.each([
  ['+493012345678', { digits: '3012345678', country: 'DE', callingCode: '49' }],
  ['415 555', { ...noPhone, digits: '415555' }],
  [null, noPhone],
])('the stored number %p stands in the phone input as %j', (stored, typed) => {
  expect(typedPhone(stored)).toEqual(typed);
});
