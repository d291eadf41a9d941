import { useState } from 'react';
import { useT } from '../../../hooks/useT';
import { downloads } from '../../../platform/downloads';
import { shareFiles } from '../../../platform/share';
import type { PaymentRequest } from '../../../services/projects';
import { logError } from '../../../utils/logError';
import { isPdf, localNameOf } from '../../../utils/paymentRequests';

/** Shows the photos of a request, and shares its documents with other apps. */
export function useReceipts(files: NonNullable<PaymentRequest['files']>) {
  const t = useT();
  const [selectedImageIndex, setSelectedImageIndex] = useState<number>();
  const [downloadingFile, setDownloadingFile] = useState(false);
  const images = files.filter(({ path }) => !isPdf(path)).map(({ id, path }) => ({ id, uri: path, url: path }));

  const handleDownloadPDF = async (place: number) => {
    const { path = '' } = files[place] ?? {};
    setDownloadingFile(true);
    try {
      const name = localNameOf(path);
      await shareFiles(name, [{ name, uri: await downloads.fetch(path, name) }]);
    } catch (error) {
      logError(error, { userMessage: t('generalError') });
    } finally {
      setDownloadingFile(false);
    }
  };

  return {
    images,
    selectedImageIndex,
    setSelectedImageIndex,
    closeMediaViewer: () => setSelectedImageIndex(undefined),
    handleSelectImage: (place: number) => setSelectedImageIndex(images.findIndex(({ url }) => url === files[place]?.path)),
    downloadingFile,
    handleDownloadPDF,
  };
}
