/*
 * Runs `shareFiles` with a browser that accepts the files but whose `share` may fail, and counts
 * the clicks on download links. Only a refused press leads to a download. A cancelled dialog
 * returns false and downloads nothing.
 */
import { shareFiles } from './share.web';

const files = [{ uri: 'blob:a', name: '70.jpg' }];

test.each([
  ['', true, 0],
  ['AbortError', false, 0],
  ['NotAllowedError', true, 1],
])('after the sharing error "%s", returns %s and downloads %d files', async (reason, expected, downloads) => {
  const click = jest.fn();
  const share = async () => {
    if (reason) throw new DOMException('', reason);
  };
  Object.assign(globalThis, { navigator: { canShare: () => true, share }, document: { createElement: () => ({ click }) } });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('x'));
  expect(await shareFiles('Photos', files)).toBe(expected);
  expect(click).toHaveBeenCalledTimes(downloads);
});
