import type { Exif } from '../../platform/files';
import { connectionType } from '../../platform/network';
import { renderPhoto } from '../../platform/photoEditor';
import { dayjs } from '../date';
import { logError } from '../logError';

/** Photo from the camera or a picker. */
export type SourceImage = { uri: string; width?: number; height?: number; mimeType?: string; exif?: Exif };

/** Photo that is ready for the upload. */
export type PreparedImage = {
  uri: string;
  width: number;
  height: number;
  mimeType?: string;
  /** When it was taken, as "YYYY-MM-DD HH:mm:ss", or null if unknown. */
  date: string | null;
  /** Whether it was taken with the app's own camera, and is stored nowhere else. */
  isFromCamera?: boolean;
};

const MAX_HEIGHT = 1080;
/** Long pictures, e.g. screenshots, are scaled to this width instead. It is the minimum for work photos, and texts stay legible. */
const MIN_WIDTH = 500;
/** EXIF orientation "turned by 270°". It isn't a mirrored one, but these photos are flipped anyway. */
const FLIPPED_ORIENTATION = 8;

/** Makes a photo small enough for the upload, and even smaller without Wi-Fi, to save mobile data. */
export async function processImage({ uri, height = 0, width = height, mimeType, exif = {} }: SourceImage): Promise<PreparedImage> {
  // One pixel more, because Android rounds the new width down.
  const maxHeight = Math.max(MAX_HEIGHT, Math.floor((MIN_WIDTH * height) / width) + 1);
  const rendered = await renderPhoto(uri, {
    height: height > maxHeight ? maxHeight : undefined,
    isMirrored: exif.Orientation === FLIPPED_ORIENTATION,
    quality: (await connectionType()) === 'wifi' ? 1 : 0.4,
  });
  return { uri: rendered.uri, width: rendered.width, height: rendered.height, mimeType, date: getImageDateTimeOriginal(exif) };
}

export const PHOTO_FAILED = 'Failed to upload image. Please try again.';

/** Returns the photos that could be prepared. Shows a message for each of the others. */
export async function processImages(sources: readonly SourceImage[], userMessage = PHOTO_FAILED): Promise<PreparedImage[]> {
  const prepared: PreparedImage[] = [];
  // One by one, because a cheap phone can't hold many large photos in memory.
  for (const source of sources) {
    try {
      prepared.push(await processImage(source));
    } catch (error) {
      logError(error, { userMessage });
    }
  }
  return prepared;
}

export const EXIF_DATE = 'YYYY:MM:DD HH:mm:ss';

function getImageDateTimeOriginal(exif: Exif): string | null {
  const group = exif['{Exif}'] as Exif | undefined;
  const taken = dayjs.utc(String(group?.DateTimeOriginal ?? exif.DateTimeOriginal), EXIF_DATE, true);
  return taken.isValid() ? taken.format('YYYY-MM-DD HH:mm:ss') : null;
}
