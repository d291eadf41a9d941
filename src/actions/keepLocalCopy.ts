import { leftCaptures } from '../platform/files';
import { saveToAlbum } from '../platform/mediaLibrary';
import { ownFiles } from '../platform/ownFiles';
import { permissions } from '../platform/permissions';
import { logError } from '../utils/logError';
import type { VideoRecord } from '../utils/media/compressVideo';

const albumName = 'Zelmo Images';

/** After a failed upload, saves a photo or video from the app's camera to the photo library. There is no other copy to pick again. */
export async function keepLocalCopy({ uri, isFromCamera }: VideoRecord) {
  if (!isFromCamera) return;
  try {
    // A refusal doesn't matter on Android 11 and later, where any app may add files.
    await permissions.photoLibrary.request().catch(logError);
    await saveToAlbum(uri, albumName);
  } catch (error) {
    logError(error);
  }
}

/** Does the same for a receipt, and removes the app's own file. */
export async function keepReceipt(receipt: VideoRecord) {
  await keepLocalCopy(receipt);
  ownFiles.ofReceipts.remove(receipt.uri);
}

/** Does the same for photos if Android ended this app while the phone's camera app was open, or while a receipt was being uploaded. */
export async function keepLeftCaptures() {
  for (const { uri } of await leftCaptures()) await keepLocalCopy({ uri, isFromCamera: true });
  for (const uri of ownFiles.ofReceipts.left()) await keepReceipt({ uri, isFromCamera: true });
}
