import { leftCaptures } from '../platform/files';
import { saveToAlbum } from '../platform/mediaLibrary';
import { permissions } from '../platform/permissions';
import { logError } from '../utils/logError';
import type { VideoRecord } from '../utils/media/compressVideo';

const albumName = 'Zelmo Images';

/** After a failed upload, saves a photo or video from the app's camera to the photo library. There is no other copy to pick again. */
export async function keepLocalCopy({ uri, isFromCamera }: VideoRecord) {
  if (!isFromCamera) return;
  try {
    // Android 11 and later let the app add files even if it may not read the library.
    await permissions.photoLibrary.request().catch(logError);
    await saveToAlbum(uri, albumName);
  } catch (error) {
    logError(error);
  }
}

/** Does the same for photos from the phone's camera app, e.g. of receipts, if Android ended this app in the meantime. */
export async function keepLeftCaptures() {
  for (const { uri } of await leftCaptures()) await keepLocalCopy({ uri, isFromCamera: true });
}
