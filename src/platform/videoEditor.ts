import { getThumbnailAsync } from 'expo-video-thumbnails';
import { getVideoMetaData, Video } from 'react-native-compressor';
import type { PhotoSize } from './photoEditor';

/** Returns the URI of a smaller file. */
export async function compressVideo(uri: string): Promise<string> {
  const smaller = await Video.compress(uri, { compressionMethod: 'auto' });
  // The compressor may return an unfinished file that can't be played. Reading its metadata fails then.
  await getVideoMetaData(smaller);
  return smaller;
}

/** Returns a picture from the start of the video. */
export const videoThumbnail = (uri: string): Promise<PhotoSize & { uri: string }> => getThumbnailAsync(uri);
