import { videoThumbnail } from '../platform/videoEditor';
import type { LocalMedia } from '../reducers/localMedia';
import type { VideoRecord } from '../utils/media/compressVideo';

/** Returns what to show while a video is being uploaded: a thumbnail, or a plain tile if that fails. */
export async function stillPicture({ uri }: VideoRecord): Promise<LocalMedia> {
  try {
    return { ...(await videoThumbnail(uri)), type: 'video' };
  } catch (error) {
    console.warn('The video has no still picture:', error);
    return { uri, type: 'video' };
  }
}
