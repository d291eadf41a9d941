import type { Page } from '@playwright/test';

/** A photo file for the browser's own dialog, which notes when it was taken. */
export const photoFile = async (page: Page, name: string, taken = '2024:03:05 14:07:09') => ({
  name,
  mimeType: 'image/jpeg',
  buffer: withDate(await page.screenshot({ type: 'jpeg' }), taken),
});

/** Puts the shortest possible notes in front of the picture: one group with the one date. */
function withDate(jpeg: Buffer, taken: string) {
  const tiff = Buffer.alloc(64);
  tiff.write('II*\0', 0, 'latin1');
  tiff.writeUInt32LE(8, 4);
  entry(tiff, 8, { tag: 0x8769, type: 4, count: 1, value: 26 });
  entry(tiff, 26, { tag: 0x9003, type: 2, count: 20, value: 44 });
  tiff.write(taken, 44, 'latin1');
  const notes = Buffer.concat([Buffer.from('Exif\0\0', 'latin1'), tiff]);
  const head = Buffer.from([0xff, 0xe1, 0, notes.length + 2]);
  return Buffer.concat([jpeg.subarray(0, 2), head, notes, jpeg.subarray(2)]);
}

/** A directory of one entry. */
function entry(tiff: Buffer, at: number, { tag, type, count, value }: Record<'tag' | 'type' | 'count' | 'value', number>) {
  tiff.writeUInt16LE(1, at);
  tiff.writeUInt16LE(tag, at + 2);
  tiff.writeUInt16LE(type, at + 4);
  tiff.writeUInt32LE(count, at + 6);
  tiff.writeUInt32LE(value, at + 10);
}
