import { File, Paths } from 'expo-file-system';
import { ImageManipulator, type ImageManipulatorContext, SaveFormat } from 'expo-image-manipulator';
import { removeFile } from './ownFiles';

export type PhotoSize = { width: number; height: number };

export type RenderOptions = {
  /** The width is scaled in proportion. */
  height?: number;
  isMirrored?: boolean;
  /** From 0 to 1. */
  quality: number;
};

/** Saves a photo as a new JPEG file. Deletes the original if it is a temporary copy in the cache. */
export const renderPhoto = (uri: string, { height, isMirrored, quality }: RenderOptions): Promise<PhotoSize & { uri: string }> =>
  withPhoto(uri, async (photo) => {
    if (height) photo.resize({ height });
    // The library applies the photo's stored orientation on loading, so this full turn is only a precaution.
    photo.rotate(360);
    if (isMirrored) photo.flip('horizontal');
    const rendered = await photo.renderAsync();
    const saved = await rendered.saveAsync({ format: SaveFormat.JPEG, compress: quality }).finally(() => rendered.release());
    if (!isWhole(saved.uri)) throw new Error('The phone has no room for the photo.');
    if (uri.startsWith(Paths.cache.uri)) removeFile(new File(uri));
    return saved;
  });

/** If the device is full, only the start of a file is written, and the editor doesn't report that. */
function isWhole(jpeg: string) {
  const file = new File(jpeg).open();
  try {
    file.offset = Math.max(0, (file.size ?? 0) - END_OF_JPEG.length);
    return String(file.readBytes(END_OF_JPEG.length)) === String(END_OF_JPEG);
  } finally {
    file.close();
  }
}

const END_OF_JPEG = [0xff, 0xd9];

export const photoSize = (uri: string): Promise<PhotoSize> =>
  withPhoto(uri, async (photo) => {
    const rendered = await photo.renderAsync();
    const { width, height } = rendered;
    rendered.release();
    return { width, height };
  });

/** Releases the pixels immediately: a large photo takes 50 MB, and a cheap phone has no memory for several. */
async function withPhoto<Result>(uri: string, work: (photo: ImageManipulatorContext) => Promise<Result>): Promise<Result> {
  const photo = ImageManipulator.manipulate(uri);
  try {
    return await work(photo);
  } finally {
    photo.release();
  }
}
