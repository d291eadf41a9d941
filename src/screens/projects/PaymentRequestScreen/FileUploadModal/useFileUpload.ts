import { useState } from 'react';
import { useT } from '../../../../hooks/useT';
import { captureMedia, type PickedFile, pickDocuments, pickMedia } from '../../../../platform/files';
import { links } from '../../../../platform/links';
import { type Permission as DevicePermission, permissions } from '../../../../platform/permissions';
import type { NewFile } from '../../../../services/paymentRequests';
import { logError } from '../../../../utils/logError';
import { processImages } from '../../../../utils/media/processImage';

export const PERMISSIONS = { CAMERA: 'CAMERA', GALLERY: 'GALLERY' } as const;
type Permission = keyof typeof PERMISSIONS;

export type FileUploadOptions = {
  allowsMultipleSelection?: boolean;
  documentTypesAllowed?: string;
  onAddFiles: (files: NewFile[]) => void;
};

/** Adds receipts from the camera, the photo library or the phone's documents. */
export function useFileUpload({
  allowsMultipleSelection = false,
  documentTypesAllowed = 'application/pdf',
  onAddFiles,
}: FileUploadOptions) {
  const t = useT();
  const [isLoading, setIsLoading] = useState(false);
  const [showPermissionModal, setShowPermissionModal] = useState<Permission>();

  /** Replaces the options with a loader until `work` has finished or failed. */
  const behindLoader = async (work: () => Promise<void>) => {
    setIsLoading(true);
    await work().catch((error) => logError(error, { userMessage: t('generalError') }));
    setIsLoading(false);
  };

  const askFor = (name: Permission, permission: DevicePermission, work: () => Promise<void>) =>
    behindLoader(async () => {
      const status = await permission.request();
      if (status === 'denied') setShowPermissionModal(name);
      if (status === 'granted') await work();
    });

  const addPhotos = async (picked: PickedFile[], isFromCamera: boolean) => {
    if (picked.length === 0) return;
    const photos = picked.filter(({ mimeType }) => mimeType.includes('image'));
    const prepared = await processImages(photos, t('generalError'));
    // If photos were chosen but none could be prepared, the sheet stays open.
    if (prepared.length > 0 || photos.length === 0) onAddFiles(prepared.map((photo) => ({ ...photo, isFromCamera })));
  };

  return {
    isLoading,
    showPermissionModal,
    launchCamera: () => askFor('CAMERA', permissions.cameraApp, async () => addPhotos(await captureMedia({ videos: false }), true)),
    launchLibrary: () =>
      askFor('GALLERY', permissions.photoLibrary, async () =>
        addPhotos(await pickMedia({ most: allowsMultipleSelection ? Number.POSITIVE_INFINITY : 1 }), false),
      ),
    launchDocumentsLibrary: () =>
      behindLoader(async () => {
        const documents = await pickDocuments([documentTypesAllowed], allowsMultipleSelection);
        if (documents.length > 0) onAddFiles(documents);
      }),
    closePermissionModal: () => setShowPermissionModal(undefined),
    openAppSettings: links.hasSettings
      ? () => {
          links.openSettings().catch(logError);
          setShowPermissionModal(undefined);
        }
      : undefined,
  };
}
