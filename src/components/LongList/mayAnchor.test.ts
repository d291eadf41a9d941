import { mayAnchor } from './mayAnchor';

test.each([
  { change: 'a new row', after: 'xabcdefg', anchors: 'abcdefg' },
  { change: 'a removed row', after: 'bcdefg', anchors: 'bcdefg' },
  { change: 'rows that have moved up', after: 'ecabdfg', anchors: 'abdfg' },
  { change: 'rows that have moved up in the same order', after: 'deabcfg', anchors: 'abcfg' },
  { change: 'a row that has moved down', after: 'bcdeafg', anchors: 'bcdefg' },
])('the list is anchored to rows that stay in place: $change', ({ after, anchors }) => {
  const keepsPlace = (isAtTop: boolean) => [...after].filter(mayAnchor([...'abcdefg'], [...after], String, () => isAtTop));
  expect(keepsPlace(false).join('')).toBe(anchors);
  expect(keepsPlace(true)).toEqual([]);
});
