import { useMediaPermissionsModal } from '../../hooks/useMediaPermissionsModal';
import { captureMedia, type PickedFile, pickMedia } from '../../platform/files';
import { permissions } from '../../platform/permissions';
import { logError } from '../../utils/logError';
import { compressVideo } from '../../utils/media/compressVideo';
import { PHOTO_FAILED, processImages } from '../../utils/media/processImage';
import { navigate } from '../../utils/navigation';
import type { PhotoUploadProps } from '.';

/** The app's own camera; without it the phone's. */
export const SHOW_ZELMO_CAMERA: boolean = true;

/** The two ways to photos and videos, each behind the permission that it needs. */
export function usePhotoSources({
  onAddImage,
  onAddVideo,
  routeKey,
  selectorParams,
  openNativeGallery = false,
}: Omit<PhotoUploadProps, 'children'>) {
  const { openCameraPermissionsModal, openMediaLibraryPermissionsModal } = useMediaPermissionsModal();
  const videos = Boolean(onAddVideo);

  /** Photos come before videos, each in the order in which they were chosen. */
  const handOver = async (files: PickedFile[]) => {
    // Each one shows as soon as it is ready: many large ones take a cheap phone a while.
    for (const file of files.filter(({ mimeType }) => mimeType.includes('image'))) {
      const [photo] = await processImages([file]);
      if (photo) onAddImage(photo);
    }
    // A cheap phone can't compress two videos at once: they would go as large as they are.
    for (const file of files.filter(({ mimeType }) => mimeType.includes('video'))) onAddVideo?.(await compressVideo(file));
  };

  const openCamera = async () => {
    const camera = await permissions.camera.request();
    const microphone = videos ? await permissions.microphone.request() : 'granted';
    if (camera === 'denied' || microphone === 'denied') return openCameraPermissionsModal({ shouldCheckRecordAudioPermission: videos });
    if (camera !== 'granted' || microphone !== 'granted') return;
    if (SHOW_ZELMO_CAMERA) navigate('CameraFullscreenScreen', { postProcessImage: onAddImage, postProcessVideo: onAddVideo });
    else await handOver(await captureMedia({ videos }));
  };

  const openLibrary = async () => {
    const library = await permissions.photoLibrary.request();
    if (library === 'denied') return openMediaLibraryPermissionsModal();
    if (library !== 'granted') return;
    if (openNativeGallery) await handOver(await pickMedia({ videos, most: Number.POSITIVE_INFINITY }));
    else
      navigate('MultipleImageSelectorScreen', {
        previousRouteKey: routeKey,
        onAddImage,
        ...selectorParams,
      });
  };

  return {
    launchCamera: () => openCamera().catch(tell),
    launchLibrary: () => openLibrary().catch(tell),
  };
}

const tell = (error: unknown) => logError(error, { userMessage: PHOTO_FAILED });
