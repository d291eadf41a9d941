import { mayAnchor } from './mayAnchor';

test.each([
  { change: 'a new row', after: 'xabcd', anchors: 'abcd' },
  { change: 'rows that have moved up', after: 'cbad', anchors: 'ad' },
  { change: 'rows that have moved up in the same order', after: 'bcad', anchors: 'ad' },
  { change: 'a removed row', after: 'bcd', anchors: 'bcd' },
])('the list is anchored to rows that stay in place: $change', ({ after, anchors }) => {
  const keepsPlace = (isAtTop: boolean) => [...after].filter(mayAnchor([...'abcd'], [...after], String, () => isAtTop));
  expect(
    keepsPlace(false)
      .filter((row) => row !== 'x')
      .sort()
      .join(''),
  ).toBe(anchors);
  expect(keepsPlace(true)).toEqual([]);
});
