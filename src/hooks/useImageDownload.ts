import { createContext, useContext } from 'react';

export type DownloadItem = { url: string; projectId: number | string };

export type ImageDownloadContextValue = {
  /** Queues pictures that are saved to the photo library. Returns whether the cleaner allows that. */
  addToBuffer: (items: DownloadItem | readonly DownloadItem[]) => Promise<boolean>;
  openGalleryApp: () => void;
  imageBuffer: readonly DownloadItem[];
  isDownloadInProgress: boolean;
  /** Number of pictures saved since the app was started. */
  recentlyDownloadedCount: number;
  hasImageBeenDownloadedRecently: (item: DownloadItem) => boolean;
};

export const ImageDownloadContext = createContext<ImageDownloadContextValue | undefined>(undefined);

export const useImageDownload = () => useContext(ImageDownloadContext);
