import { readOn } from './readOn';

test.each([
  ['none has gone', 5, [{ total: 5, rows: [3, 4] }]],
  [
    'one has gone',
    6,
    [
      { total: 5, rows: [3, 4] },
      { total: 5, rows: [1, 2] },
    ],
  ],
  ['one has come', 4, [{ total: 5, rows: [3, 4] }]],
])('the page before comes along where it has other rows by now: %s', async (_, knownTotal, pages) => {
  const read = async (page: number) => ({ total: 5, rows: [page * 2 - 1, page * 2] });
  expect(await readOn(read, 2, knownTotal)).toEqual(pages);
});
