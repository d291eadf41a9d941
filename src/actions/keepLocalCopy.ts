import { leftCaptures } from '../platform/files';
import { saveToAlbum } from '../platform/mediaLibrary';
import { permissions } from '../platform/permissions';
import { logError } from '../utils/logError';
import type { VideoRecord } from '../utils/media/compressVideo';

const albumName = 'Zelmo Images';

/** What the app's own camera has taken lies nowhere else: after a failed upload it goes to the phone's photo library, to be picked again. */
export async function keepLocalCopy({ uri, isFromCamera }: VideoRecord) {
  if (!isFromCamera) return;
  try {
    // Android 11 and later let the app add to the library also when it may not look into it.
    await permissions.photoLibrary.request().catch(logError);
    await saveToAlbum(uri, albumName);
  } catch (error) {
    logError(error);
  }
}

/** A receipt whose screen has gone with the app can be picked there again, too. */
export async function keepLeftCaptures() {
  for (const { uri } of await leftCaptures()) await keepLocalCopy({ uri, isFromCamera: true });
}
