import { compressVideo as compress } from '../../platform/videoEditor';

/** A video as the camera or a picker gives it. */
export type VideoRecord = { uri: string; date?: string | null; isFromCamera?: boolean };

/** The same video in a smaller file, or as it was where that fails. */
export async function compressVideo<Video extends VideoRecord>(video: Video): Promise<Video> {
  try {
    return { ...video, uri: await compress(video.uri) };
  } catch (error) {
    console.warn('The video stays as large as it is:', error);
    return video;
  }
}
