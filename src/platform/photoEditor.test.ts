import { renderPhoto } from './photoEditor';

const mockSaved = { uri: 'file:/new.jpg', width: 1, height: 1 };
jest.mock('expo-image-manipulator', () => {
  const release = () => {};
  const photo = { rotate: release, release, renderAsync: async () => ({ saveAsync: async () => mockSaved, release }) };
  return { ImageManipulator: { manipulate: () => photo }, SaveFormat: {} };
});

let mockContent: number[];
jest.mock('expo-file-system', () => ({
  File: class {
    open = () => ({
      offset: 0,
      size: mockContent.length,
      readBytes(length: number) {
        return Uint8Array.from(mockContent.slice(this.offset, this.offset + length));
      },
      close: () => {},
    });
  },
}));

test.each([
  ['a whole photo is handed over', [0xff, 0xd8, 7, 0xff, 0xd9], true],
  ['one for which the phone had too little room is none', [0xff, 0xd8, 7], false],
  ['nor is an empty file', [], false],
])('%s', async (_, content, isWhole) => {
  mockContent = content;
  const rendered = renderPhoto('file:/a.jpg', { quality: 1 });
  await (isWhole ? expect(rendered).resolves.toBe(mockSaved) : expect(rendered).rejects.toThrow('no room'));
});
