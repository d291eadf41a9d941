import { fileSize } from '../../platform/files';
import { photoSize } from '../../platform/photoEditor';

const MEBIBYTE = 1024 * 1024;

/** `limit` is in mebibytes. */
export const checkImageSizeIsPermitted = async (uri: string, limit: number) => (await fileSize(uri)) / MEBIBYTE <= limit;

/** `minimum` applies to width and height, in pixels. */
export async function checkImageDimensionsArePermitted(uri: string, minimum: number) {
  const { width, height } = await photoSize(uri);
  return width >= minimum && height >= minimum;
}
