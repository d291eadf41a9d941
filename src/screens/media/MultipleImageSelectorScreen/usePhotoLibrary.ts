import { useEffect, useEffectEvent, useState } from 'react';
import { useAppState } from '../../../hooks/useAppState';
import { useMediaPermissionsModal } from '../../../hooks/useMediaPermissionsModal';
import { type LibraryPhoto, openPhotoLibrary } from '../../../platform/photoLibrary';
import { newestWins } from '../../../utils/latest';
import { logError } from '../../../utils/logError';

const PAGE_SIZE = 50;

/** Loads the device's photos page by page, newest first. `onFound` is called with the new photos of each page. */
export function usePhotoLibrary(onFound: (photos: LibraryPhoto[]) => void) {
  const { openCameraPermissionsModal } = useMediaPermissionsModal();
  const [library] = useState(openPhotoLibrary);
  const [start] = useState(newestWins);
  const [hasAccess, setHasAccess] = useState<boolean>();
  const [isLimited, setIsLimited] = useState(false);
  const [photos, setPhotos] = useState<LibraryPhoto[]>([]);
  const [loading, setLoading] = useState(false);
  const [hasNextPage, setHasNextPage] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);

  const load = async (offset: number) => {
    const isNewest = start();
    setLoading(true);
    setHasFailed(false);
    try {
      const page = await library.page(offset, PAGE_SIZE);
      if (!isNewest()) return;
      // A photo taken since the last page was loaded has shifted the others by one.
      const found = page.filter(({ id }) => photos.every((photo) => photo.id !== id));
      setPhotos(offset === 0 ? page : [...photos, ...found]);
      setHasNextPage(page.length === PAGE_SIZE);
      onFound(found);
    } catch (error) {
      logError(error);
      if (isNewest()) setHasFailed(true);
    }
    if (isNewest()) setLoading(false);
  };

  const readIsLimited = async () => {
    const limited = await library.isLimited();
    if (limited !== undefined) setIsLimited(limited);
    return limited;
  };

  const open = useEffectEvent(async () => {
    const granted = await library.requestAccess().catch(() => false);
    setHasAccess(granted);
    readIsLimited().catch(console.warn);
    if (granted) await load(0);
    // The form has already checked the library's permission, so only the camera's can be missing.
    else await openCameraPermissionsModal({ shouldCheckRecordAudioPermission: false });
  });
  useEffect(() => {
    open();
  }, []);

  /** Checks the access again, because the cleaner may have changed it in the system settings. */
  const lookAgain = async () => {
    const isOpenNow = hasAccess === false && (await library.hasAccess());
    if (isOpenNow) setHasAccess(true);
    const seesMoreNow = isLimited && (await readIsLimited()) === false;
    if (isOpenNow || seesMoreNow) await load(0);
  };
  useAppState({ onAppStateActive: () => void lookAgain().catch(logError) });

  return {
    library,
    photos,
    hasAccess,
    isLimited,
    isEmpty: !hasNextPage && photos.length === 0,
    hasFailed,
    hasMore: hasNextPage,
    loadMore: () => {
      if (!loading && hasNextPage) load(photos.length);
    },
    allowMore: async () => {
      await library.allowMore();
      await Promise.all([readIsLimited(), load(0)]);
    },
  };
}
