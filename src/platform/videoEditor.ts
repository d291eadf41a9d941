import { getThumbnailAsync } from 'expo-video-thumbnails';
import { getVideoMetaData, Video } from 'react-native-compressor';
import type { PhotoSize } from './photoEditor';

/** Gives the address of a smaller file. */
export async function compressVideo(uri: string): Promise<string> {
  const smaller = await Video.compress(uri, { compressionMethod: 'auto' });
  // The compressor also hands over a file that it couldn't finish, which nobody can play and this can't read.
  await getVideoMetaData(smaller);
  return smaller;
}

/** A still picture from the video's beginning. */
export const videoThumbnail = (uri: string): Promise<PhotoSize & { uri: string }> => getThumbnailAsync(uri);
