import { findUnmoved } from './findUnmoved';

test.each([
  { change: 'a new row', after: 'xabcdefg', unmoved: 'abcdefg' },
  { change: 'a removed row', after: 'bcdefg', unmoved: 'bcdefg' },
  { change: 'rows that have moved up', after: 'ecabdfg', unmoved: 'abdfg' },
  { change: 'rows that have moved up in the same order', after: 'deabcfg', unmoved: 'abcfg' },
  { change: 'a row that has moved down', after: 'bcdeafg', unmoved: 'bcdefg' },
])('finds the rows that have kept their place: $change', ({ after, unmoved }) => {
  expect([...after].filter(findUnmoved([...'abcdefg'], [...after], String)).join('')).toBe(unmoved);
});
