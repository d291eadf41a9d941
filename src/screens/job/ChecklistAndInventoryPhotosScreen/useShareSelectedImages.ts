import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { downloads } from '../../../platform/downloads';
import { shareFiles } from '../../../platform/share';
import type { StoredMedia } from '../../../services/job';
import { logError } from '../../../utils/logError';
import { showSnackbar } from '../../../utils/snackbar';

const endings = { image: 'jpg', video: 'mp4' };

/** Shares photos and videos with another app. `onShared` isn't called if the cleaner cancels. */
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

/** Names the file by its id, because two files may have the same name in their URLs. */
async function fetchFile({ id, url, type }: StoredMedia) {
  const name = `${Number(id)}.${endings[type ?? 'image']}`;
  return { name, uri: await downloads.fetch(url, name) };
}
