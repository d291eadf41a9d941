/*
 * Checks the order in which the reducer stores project types.
 */
import { projectTypes, updateProjectTypes } from './projectTypes';
import { stateAfter } from './stateAfter';

const type = (id: number, translated_key: string) => ({ id, translated_key });

// In the first list, id 1 leads although its name sorts last, and "Älteres" precedes "Tip", which
// plain character codes would reverse. The second has no id 1.
test.each([
  [
    [type(3, 'Tip'), type(1, 'Ungewöhnlich'), type(2, 'Älteres')],
    [1, 2, 3],
  ],
  [
    [type(3, 'b'), type(2, 'a')],
    [2, 3],
  ],
])('cleaning comes first, then the others by name', (list, ids) => {
  expect(stateAfter(projectTypes, updateProjectTypes(list)).projectTypes.map(({ id }) => id)).toEqual(ids);
});
