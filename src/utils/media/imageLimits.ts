import { fileSize } from '../../platform/files';
import { photoSize } from '../../platform/photoEditor';

const MEBIBYTE = 1024 * 1024;

/** Whether a picture's file has at most that many mebibytes. */
export const checkImageSizeIsPermitted = async (uri: string, limit: number) => (await fileSize(uri)) / MEBIBYTE <= limit;

/** Whether a picture is at least that many pixels wide and high. */
export async function checkImageDimensionsArePermitted(uri: string, minimum: number) {
  const { width, height } = await photoSize(uri);
  return width >= minimum && height >= minimum;
}
