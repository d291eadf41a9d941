import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { downloads } from '../../../platform/downloads';
import { shareFiles } from '../../../platform/share';
import type { StoredMedia } from '../../../services/job';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';

const endings = { image: 'jpg', video: 'mp4' };

/** Sends photos and videos to another app. `onShared` isn't called when the cleaner has thought better of it. */
export function useShareSelectedImages(onShared: () => void) {
  const t = useT();
  const [loadingShare, whileSharing] = useSending();

  const share = async (media: readonly StoredMedia[]) => {
    try {
      const files = await Promise.all(media.map(fetchFile));
      if (await shareFiles('Share Images', files)) onShared();
    } catch (error) {
      logError(error);
      showSnackbar({ type: 'error', message: t('generalError') });
    }
  };

  return { loadingShare, shareImages: (media: readonly StoredMedia[]) => whileSharing(() => share(media)) };
}

/** Named by its id: the name in its address is the platform's, and two files may have the same. */
async function fetchFile({ id, url, type }: StoredMedia) {
  const name = `${Number(id)}.${endings[type ?? 'image']}`;
  return { name, uri: await downloads.fetch(url, name) };
}
