import { sortContacts } from './entries';

test('contacts stand by name, each letter once; who has no name comes last', () => {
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
