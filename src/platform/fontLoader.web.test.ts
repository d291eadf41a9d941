/*
 * Loads a font whose download ends only when the test calls `arrive`, with fake timers in place of
 * real waiting.
 */
import { loadFonts } from './fontLoader.web';

jest.mock('expo-asset', () => ({ Asset: { fromModule: () => ({ uri: '/font.ttf' }) } }));

test('waits only a while for a font, but still adds it later', async () => {
  jest.useFakeTimers();
  const add = jest.fn();
  let arrive = () => {};
  class StalledFont {
    load = () => new Promise((resolve) => (arrive = () => resolve(this)));
  }
  Object.assign(globalThis, { FontFace: StalledFont, document: { fonts: { add } } });

  const done = jest.fn();
  const loading = loadFonts({ Lato: 1 }).then(done);
  // One second is within the loader's 5000 ms, so it still waits; after 11 seconds it has given
  // up.
  await jest.advanceTimersByTimeAsync(1000);
  expect(done).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(10_000);
  await loading;

  arrive();
  await jest.advanceTimersByTimeAsync(0);
  expect(add).toHaveBeenCalledTimes(1);
});
