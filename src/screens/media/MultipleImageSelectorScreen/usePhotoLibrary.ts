import { useEffect, useEffectEvent, useState } from 'react';
import { useMediaPermissionsModal } from '../../../hooks/useMediaPermissionsModal';
import { type LibraryPhoto, openPhotoLibrary } from '../../../platform/photoLibrary';
import { newestWins } from '../../../utils/latest';

const PAGE_SIZE = 50;

/** The phone's photos, newest first, as far as they have been scrolled to. `onFound` hears of each that comes. */
export function usePhotoLibrary(onFound: (photos: LibraryPhoto[]) => void) {
  const { openCameraPermissionsModal } = useMediaPermissionsModal();
  const [library] = useState(openPhotoLibrary);
  const [start] = useState(newestWins);
  const [hasAccess, setHasAccess] = useState<boolean>();
  const [isLimited, setIsLimited] = useState(false);
  const [photos, setPhotos] = useState<LibraryPhoto[]>([]);
  const [loading, setLoading] = useState(false);
  const [hasNextPage, setHasNextPage] = useState(true);

  const load = async (offset: number) => {
    const isNewest = start();
    setLoading(true);
    try {
      const page = await library.page(offset, PAGE_SIZE);
      if (!isNewest()) return;
      // One that was taken meanwhile has moved all others on by a place.
      const found = page.filter(({ id }) => photos.every((photo) => photo.id !== id));
      setPhotos(offset === 0 ? page : [...photos, ...found]);
      setHasNextPage(page.length === PAGE_SIZE);
      onFound(found);
    } catch (error) {
      console.warn('The photos did not load:', error);
    }
    if (isNewest()) setLoading(false);
  };

  const readAccess = async () => {
    const limited = await library.isLimited();
    if (limited !== undefined) setIsLimited(limited);
  };

  const open = useEffectEvent(async () => {
    const granted = await library.requestAccess().catch(() => false);
    setHasAccess(granted);
    readAccess().catch(console.warn);
    if (granted) await load(0);
    else await openCameraPermissionsModal({ shouldCheckRecordAudioPermission: false });
  });
  useEffect(() => {
    open();
  }, []);

  return {
    library,
    photos,
    hasAccess,
    isLimited,
    isEmpty: !hasNextPage && photos.length === 0,
    hasMore: hasNextPage,
    loadMore: () => {
      if (!loading && hasNextPage) load(photos.length);
    },
    allowMore: async () => {
      await library.allowMore();
      await Promise.all([readAccess(), load(0)]);
    },
  };
}
