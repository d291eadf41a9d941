import { File, Paths } from 'expo-file-system';
import { getThumbnailAsync } from 'expo-video-thumbnails';
import { getVideoMetaData, Video } from 'react-native-compressor';
import { removeFile } from './ownFiles';
import type { PhotoSize } from './photoEditor';

/** Returns the URI of a smaller file. Deletes the original if it is a temporary copy in the cache. */
export async function compressVideo(uri: string): Promise<string> {
  const smaller = await Video.compress(uri, { compressionMethod: 'auto' });
  // The compressor may return an unfinished file that can't be played. Reading its metadata fails then.
  await getVideoMetaData(smaller);
  if (smaller !== uri && uri.startsWith(Paths.cache.uri)) removeFile(new File(uri));
  return smaller;
}

/** Returns a picture from the start of the video. */
export const videoThumbnail = (uri: string): Promise<PhotoSize & { uri: string }> => getThumbnailAsync(uri);
