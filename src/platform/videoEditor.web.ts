/*
 * Skips compression in the browser and gets a thumbnail by drawing a loaded video frame onto a
 * canvas, which is then saved.
 */
import type { PhotoSize } from './photoEditor';
import { saveCanvas } from './photoEditor.web';

/** Returns the video unchanged, because browsers can't compress it. */
export const compressVideo = async (uri: string): Promise<string> => uri;

/**
 * The picture has the video's own pixel size. Rejects if the video can't be read or shows no frame
 * within 5 seconds.
 */
export async function videoThumbnail(uri: string): Promise<PhotoSize & { uri: string }> {
  const video = document.createElement('video');
  Object.assign(video, { muted: true, playsInline: true, preload: 'auto', src: uri });
  // A promise settles only once, so the timer has no effect after the frame has loaded.
  await new Promise((resolve, reject) => {
    // Fires once the first frame can be drawn. With the metadata alone, the size would be known
    // but the canvas could stay empty.
    video.onloadeddata = resolve;
    video.onerror = () => reject(new Error('The video can not be read.'));
    // Some browsers load nothing before the video plays.
    setTimeout(() => reject(new Error('The video is not read.')), 5000);
  });
  const canvas = document.createElement('canvas');
  const [width, height] = [video.videoWidth, video.videoHeight];
  Object.assign(canvas, { width, height });
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return { uri: await saveCanvas(canvas), width, height };
}
