import { shareFiles } from './share.web';

const files = [{ uri: 'blob:a', name: '70.jpg' }];

test.each([
  ['', true, 0],
  ['AbortError', false, 0],
  // The files were longer on their way than a browser remembers a press.
  ['NotAllowedError', true, 1],
])('when sharing ends with "%s", the files are shared: %s, by %d downloads', async (reason, expected, downloads) => {
  const click = jest.fn();
  const share = async () => {
    if (reason) throw new DOMException('', reason);
  };
  Object.assign(globalThis, { navigator: { canShare: () => true, share }, document: { createElement: () => ({ click }) } });
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => new Response('x'));
  expect(await shareFiles('Photos', files)).toBe(expected);
  expect(click).toHaveBeenCalledTimes(downloads);
});
