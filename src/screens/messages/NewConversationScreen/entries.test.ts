import { sortContacts } from './entries';

test('sorts contacts by name, and marks the first contact of each letter', () => {
  const contacts = ['beta', undefined, 'Amber', '7 Seas', 'alpha', 'Anna'].map((full_name, id) => ({ id, user_id: id, full_name }));
  expect(sortContacts(contacts).map(({ full_name, isFirstNameOfThatLetter }) => [full_name, isFirstNameOfThatLetter])).toEqual([
    ['7 Seas', true],
    ['alpha', true],
    ['Amber', true],
    ['Anna', false],
    ['beta', true],
    [undefined, false],
  ]);
});
