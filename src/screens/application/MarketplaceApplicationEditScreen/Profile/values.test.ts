import { cleanBio, gradeOf, isIncomplete, startValues } from './values';

const social = { facebook: 'lucia', instagram: '', tiktok: '', twitter: '' };

test.each([
  ['  - Élégante', 'Élégante'],
  ['清洁 工人', '清洁 工人'],
  ['clean \n', 'clean\n'],
  ['clean ', 'clean '],
])('"%s" becomes "%s"', (typed, bio) => {
  expect(cleanBio(typed)).toBe(bio);
});

test.each([
  [74, 'bad', true],
  [75, 'good', false],
  [299, 'good', false],
  [300, 'great', false],
])('a bio of %s characters is %s', (length, grade, isTooShort) => {
  const bioDescription = 'x'.repeat(length);
  expect(gradeOf(bioDescription)).toBe(grade);
  expect(isIncomplete(2, { ...startValues({}, social), bioDescription })).toBe(isTooShort);
});

test('missing stored values start empty, and make the step incomplete', () => {
  const values = startValues({ profilePicturePhoto: '/p.jpg', commitedViolence: 'false', selectedYear: null, firstName: 'Lucia' }, social);
  expect(values).toMatchObject({ facebook: 'lucia', firstName: 'Lucia', selectedYear: '', commitedViolence: 'false' });
  expect(isIncomplete(5, { ...values, lastName: 'Romero' })).toBe(true);
});
