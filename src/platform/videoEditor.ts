import { getThumbnailAsync } from 'expo-video-thumbnails';
import { Video } from 'react-native-compressor';
import type { PhotoSize } from './photoEditor';

/** Gives the address of a smaller file. */
export const compressVideo = (uri: string): Promise<string> => Video.compress(uri, { compressionMethod: 'auto' });

/** A still picture from the video's beginning. */
export const videoThumbnail = (uri: string): Promise<PhotoSize & { uri: string }> => getThumbnailAsync(uri);
