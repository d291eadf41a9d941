import type { Exif } from '../../platform/files';
import { connectionType } from '../../platform/network';
import { renderPhoto } from '../../platform/photoEditor';
import { dayjs } from '../date';
import { logError } from '../logError';

/** A photo as the camera or a picker gives it. */
export type SourceImage = { uri: string; width?: number; height?: number; mimeType?: string; exif?: Exif };

/** A photo that is ready to be sent. */
export type PreparedImage = {
  uri: string;
  width: number;
  height: number;
  mimeType?: string;
  /** When it was taken, as "YYYY-MM-DD HH:mm:ss"; null where the photo doesn't tell. */
  date: string | null;
  /** Taken by the app's own camera, which keeps it nowhere else. */
  isFromCamera?: boolean;
};

const MAX_HEIGHT = 1080;
/** A photo that the phone has stored on its left side and mirrored. */
const MIRRORED = 8;

/** Makes a photo small enough to be sent; off Wi-Fi, where every megabyte counts, smaller still. */
export async function processImage({ uri, height = 0, mimeType, exif = {} }: SourceImage): Promise<PreparedImage> {
  const rendered = await renderPhoto(uri, {
    height: height > MAX_HEIGHT ? MAX_HEIGHT : undefined,
    isMirrored: exif.Orientation === MIRRORED,
    quality: (await connectionType()) === 'wifi' ? 1 : 0.4,
  });
  return { uri: rendered.uri, width: rendered.width, height: rendered.height, mimeType, date: getImageDateTimeOriginal(exif) };
}

/** What the cleaner hears of a photo that couldn't be prepared. */
export const PHOTO_FAILED = 'Failed to upload image. Please try again.';

/** The photos that could be prepared. Of each other one the cleaner is told. */
export async function processImages(sources: readonly SourceImage[], userMessage = PHOTO_FAILED): Promise<PreparedImage[]> {
  const prepared: PreparedImage[] = [];
  // One by one: a cheap phone can't hold many large photos at once.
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
