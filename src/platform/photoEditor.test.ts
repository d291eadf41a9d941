/*
 * Checks that a rendered photo is accepted only if its file is complete, and that the original is
 * deleted only then and only from the cache. The image editor is mocked, while the test writes the
 * bytes of its result itself.
 */
import { File, Paths } from 'expo-file-system';
import { renderPhoto } from './photoEditor';

/**
 * Jest moves `jest.mock` above this line and lets its factory use outer variables only if their
 * names start with "mock".
 */
const mockSaved = { uri: 'file:///mock/cache/new.jpg', width: 1, height: 1 };
jest.mock('expo-image-manipulator', () => {
  const release = () => {};
  const photo = { rotate: release, release, renderAsync: async () => ({ saveAsync: async () => mockSaved, release }) };
  return { ImageManipulator: { manipulate: () => photo }, SaveFormat: {} };
});

const write = (file: File, content: number[]) => {
  file.write(Uint8Array.from(content));
  return file;
};

// Only the last two bytes count: ff d9 passes, while the cut file ends in d8 07 and the empty one
// yields nothing.
test.each([
  ['returns a complete photo', [0xff, 0xd8, 7, 0xff, 0xd9], true],
  ['rejects if the device has no space for the whole photo', [0xff, 0xd8, 7], false],
  ['rejects if the file is empty', [], false],
])('%s', async (_, content, isWhole) => {
  write(new File(mockSaved.uri), content);
  const [taken, inLibrary] = [Paths.cache, Paths.document].map((place) => write(new File(place, 'a.jpg'), [1])) as [File, File];
  for (const { uri } of [taken, inLibrary]) {
    const rendered = renderPhoto(uri, { quality: 1 });
    await (isWhole ? expect(rendered).resolves.toBe(mockSaved) : expect(rendered).rejects.toThrow('no room'));
  }
  // The camera's temporary copy is deleted once the photo is saved.
  expect([taken.exists, inLibrary.exists]).toEqual([!isWhole, true]);
});
