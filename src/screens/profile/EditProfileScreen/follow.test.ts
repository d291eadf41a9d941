import { initialContractor } from '../../../reducers/contractorRecord';
import { follow } from './follow';
import { type AreaValues, newArea, startValues } from './values';

const at = (streetAddress: string, id: number | null = null): AreaValues => ({ ...newArea('mi'), id, streetAddress });
const profile = (bio: string, serviceAreas: AreaValues[] = []) => ({ ...startValues(initialContractor), bio, serviceAreas });

test('typed values stay, the rest is updated', () => {
  const before = { ...profile('Old'), website: 'old.example' };
  const now = { ...before, website: 'new.example', bio: 'Newer' };
  expect(follow({ ...before, bio: 'Typed' }, before, now)).toMatchObject({ bio: 'Typed', website: 'new.example' });
  expect(follow(before, before, now)).toEqual(now);
});

const [home, first, second] = [at('Home'), at('1 Bay St', 1), at('2 Lake St', 2)];
test.each<[string, AreaValues[], AreaValues[], AreaValues[], AreaValues[]]>([
  ['changed on another device is updated', [first], [first], [at('3 Oak St', 1), second], [at('3 Oak St', 1), second]],
  ['changed on both devices keeps the text typed here', [at('Typed', 1)], [first], [at('3 Oak St', 1)], [at('Typed', 1)]],
  ['deleted here stays deleted', [second], [first, second], [first, at('3 Oak St', 2)], [at('3 Oak St', 2)]],
  ['deleted on another device is removed', [first, second], [first, second], [second], [second]],
  ['added here is kept', [first, at('Typed')], [first], [first, second], [first, second, at('Typed')]],
  [
    'that was sent gets its ID from the server',
    [first, at('Sent'), at('Typed')],
    [first, at('Sent')],
    [first, at('Sent', 5)],
    [first, at('Sent', 5), at('Typed')],
  ],
  ['typed over the home address replaces it', [at('Typed')], [home], [at('New home')], [at('Typed')]],
  ["without an ID isn't added twice", [home, at('Typed')], [home], [home, at('Typed')], [home, at('Typed')]],
])('an area %s', (_, form, before, now, expected) => {
  expect(follow(profile('', form), profile('', before), profile('', now)).serviceAreas).toEqual(expected);
});
