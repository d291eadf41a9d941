import { File, Paths } from 'expo-file-system';
import { renderPhoto } from './photoEditor';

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

test.each([
  ['a whole photo is handed over', [0xff, 0xd8, 7, 0xff, 0xd9], true],
  ['one for which the phone had too little room is none', [0xff, 0xd8, 7], false],
  ['nor is an empty file', [], false],
])('%s', async (_, content, isWhole) => {
  write(new File(mockSaved.uri), content);
  const [taken, inLibrary] = [Paths.cache, Paths.document].map((place) => write(new File(place, 'a.jpg'), [1])) as [File, File];
  for (const { uri } of [taken, inLibrary]) {
    const rendered = renderPhoto(uri, { quality: 1 });
    await (isWhole ? expect(rendered).resolves.toBe(mockSaved) : expect(rendered).rejects.toThrow('no room'));
  }
  // The camera's own copy is of no more use then.
  expect([taken.exists, inLibrary.exists]).toEqual([!isWhole, true]);
});
