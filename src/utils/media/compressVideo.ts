import { compressVideo as compress } from '../../platform/videoEditor';

/** Video from the camera or a picker. */
export type VideoRecord = { uri: string; date?: string | null; isFromCamera?: boolean };

/** Returns the video in a smaller file, or unchanged if that fails. */
export async function compressVideo<Video extends VideoRecord>(video: Video): Promise<Video> {
  try {
    return { ...video, uri: await compress(video.uri) };
  } catch (error) {
    console.warn('The video stays as large as it is:', error);
    return video;
  }
}
