import { videoThumbnail } from '../platform/videoEditor';
import type { LocalMedia } from '../reducers/localMedia';
import type { VideoRecord } from '../utils/media/compressVideo';

/** What stands for a video while it is on its way: a picture of it, or where none can be made a plain tile. */
export async function stillPicture({ uri }: VideoRecord): Promise<LocalMedia> {
  try {
    return { ...(await videoThumbnail(uri)), type: 'video' };
  } catch (error) {
    console.warn('The video has no still picture:', error);
    return { uri, type: 'video' };
  }
}
