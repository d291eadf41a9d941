/*
 * Queues pictures and saves them one at a time. `addToBuffer` asks for permission, extends the
 * queue and starts the worker without waiting for it; the worker takes the first picture that
 * hasn't failed until none is left. The refs hold what a running worker must see at once, and the
 * state repeats the queue and the progress for the screens. Change the queue only through
 * `setQueue`, which keeps both equal.
 */
import { type ReactNode, useRef, useState } from 'react';
import { type DownloadItem, ImageDownloadContext } from '../hooks/useImageDownload';
import { downloads } from '../platform/downloads';
import { links } from '../platform/links';
import { saveToAlbum } from '../platform/mediaLibrary';
import { permissions } from '../platform/permissions';
import { logError } from '../utils/logError';

const albumName = 'Zelmo Images';

/** Saves project pictures to the phone's photo library, one after another. */
export function ImageDownloadProvider({ children }: { children: ReactNode }) {
  const [imageBuffer, setImageBuffer] = useState<readonly DownloadItem[]>([]);
  const [saved, setSaved] = useState<readonly DownloadItem[]>([]);
  const [isDownloadInProgress, setIsDownloadInProgress] = useState(false);
  // The worker outlives the render that started it, and would see only that render's
  // `imageBuffer`.
  const queue = useRef<readonly DownloadItem[]>([]);
  // Addresses the worker skips. Without them, it would pick the same failing picture again and
  // again.
  const failed = useRef(new Set<string>());
  const isWorking = useRef(false);

  const setQueue = (items: readonly DownloadItem[]) => {
    queue.current = items;
    setImageBuffer(items);
  };

  /** A picture that fails doesn't block the others. It stays in the queue until the next one is added, and is then retried. */
  const workQueue = async () => {
    // A second worker would download the same pictures twice. The running one finds new pictures
    // itself, as `next` reads the ref each time.
    if (isWorking.current) return;
    isWorking.current = true;
    setIsDownloadInProgress(true);
    const next = () => queue.current.find(({ url }) => !failed.current.has(url));
    for (let item = next(); item; item = next()) {
      const { url } = item;
      try {
        await saveImage(url);
        // Filters the queue as it is now, because pictures may have been added during the
        // download.
        setQueue(queue.current.filter((other) => other.url !== url));
        setSaved((items) => [...items, item]);
      } catch (error) {
        failed.current.add(url);
        logError(error);
      }
    }
    isWorking.current = false;
    setIsDownloadInProgress(false);
  };

  // True means that the pictures are accepted, not that they are saved.
  const addToBuffer = async (added: DownloadItem | readonly DownloadItem[]) => {
    const status = await permissions.photoLibrary.request().catch(logError);
    // A request that fails gives undefined here, and counts as a refusal.
    if (status !== 'granted') return false;
    // Only a single picture is looked up; an array has no `url` and is appended whole.
    const isQueued = 'url' in added && queue.current.some(({ url }) => url === added.url);
    if (!isQueued) setQueue(queue.current.concat(added));
    // Must come before the worker starts, or earlier failures would be skipped again.
    failed.current.clear();
    workQueue();
    return true;
  };

  const value = {
    addToBuffer,
    openGalleryApp: () => {
      links.open('content://media/internal/images/media').catch(logError);
    },
    imageBuffer,
    isDownloadInProgress,
    recentlyDownloadedCount: saved.length,
    hasImageBeenDownloadedRecently: ({ url, projectId }: DownloadItem) =>
      saved.some((item) => item.url === url && item.projectId === projectId),
  };
  return <ImageDownloadContext.Provider value={value}>{children}</ImageDownloadContext.Provider>;
}

async function saveImage(url: string) {
  // The path leaves out the query: `/7/kitchen.jpg?size=big` gives `kitchen.jpg`. The time put
  // before it keeps pictures with equal names apart.
  const name = new URL(url).pathname.split('/').at(-1);
  const file = await downloads.fetch(url, `${Date.now()}_${name}`);
  await saveToAlbum(file, albumName);
  // The downloaded file is removed only after the album has its picture.
  downloads.remove(file);
}
