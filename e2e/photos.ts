import type { Page } from '@playwright/test';
import { launchOptions } from '../scripts/chromium.mjs';

const { args, ...browser } = launchOptions();

/** Options for `test.use` that allow the app to use a simulated camera. */
export const camera = {
  launchOptions: { ...browser, args: [...args, '--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'] },
};

/** Returns a JPEG for the file chooser, with the time when it was taken in its Exif data. */
export const photoFile = async (page: Page, name: string, taken = '2024:03:05 14:07:09') => ({
  name,
  mimeType: 'image/jpeg',
  buffer: withDate(await page.screenshot({ type: 'jpeg' }), taken),
});

/** Inserts the shortest possible Exif data, which contains only the date. */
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

/** Writes a TIFF directory with one entry. */
function entry(tiff: Buffer, at: number, { tag, type, count, value }: Record<'tag' | 'type' | 'count' | 'value', number>) {
  tiff.writeUInt16LE(1, at);
  tiff.writeUInt16LE(tag, at + 2);
  tiff.writeUInt16LE(type, at + 4);
  tiff.writeUInt32LE(count, at + 6);
  tiff.writeUInt32LE(value, at + 10);
}

export async function squarePhoto(page: Page, pixels: number) {
  const address = await page.evaluate((side) => {
    const canvas = document.createElement('canvas');
    canvas.width = side;
    canvas.height = side;
    canvas.getContext('2d')?.fillRect(0, 0, side / 2, side);
    return canvas.toDataURL('image/png');
  }, pixels);
  return { name: 'photo.png', mimeType: 'image/png', buffer: Buffer.from(address.split(',')[1] ?? '', 'base64') };
}

/** Chooses photos from the phone's library, once the app has asked for the source. */
export async function chooseFromLibrary(page: Page, ...photos: { name: string; mimeType: string; buffer: Buffer }[]) {
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('photo-upload-library').click();
  await (await chooser).setFiles(photos);
  await page.getByTestId('image-selector-tile-0').waitFor();
  await page.getByTestId('image-selector-confirm').click();
}
