import { handleSocialInputChange } from './accountName';

const longest = 'a'.repeat(49);

test.each([
  ['clean.home_7', 'clean.home', 'clean.home_7'],
  ['clean!', 'clean', 'clean'],
  ['clean home', 'clean', 'clean'],
  ['@', '', ''],
  ['@abc', 'clean', 'clean'],
  ['', 'c', ''],
  [longest, 'a', longest],
  [`${longest}b`, longest, longest],
])('changing the text to %p from %p results in %p', (edited, current, result) => {
  expect(handleSocialInputChange(edited, current)).toBe(result);
});
