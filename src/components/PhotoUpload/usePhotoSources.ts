import { useMediaPermissionsModal } from '../../hooks/useMediaPermissionsModal';
import { captureMedia, type PickedFile, pickMedia } from '../../platform/files';
import { permissions } from '../../platform/permissions';
import { logError } from '../../utils/logError';
import { compressVideo } from '../../utils/media/compressVideo';
import { PHOTO_FAILED, processImages } from '../../utils/media/processImage';
import { navigate } from '../../utils/navigation';
import type { PhotoUploadProps } from '.';

/** Whether to use the app's camera instead of the phone's. */
export const SHOW_ZELMO_CAMERA: boolean = true;

/** Returns functions that open the camera and the library, after asking for the permissions. */
export function usePhotoSources({
  onAddImage,
  onAddVideo,
  routeKey,
  selectorParams,
  openNativeGallery = false,
}: Omit<PhotoUploadProps, 'children'>) {
  const { openCameraPermissionsModal, openMediaLibraryPermissionsModal } = useMediaPermissionsModal();
  const videos = Boolean(onAddVideo);

  /** Passes on the photos and then the videos, each in the order in which they were selected. */
  const handOver = async (files: PickedFile[]) => {
    // One by one, so that each photo appears as soon as it is ready. Many large ones take a while on a slow phone.
    for (const file of files.filter(({ mimeType }) => mimeType.includes('image'))) {
      const [photo] = await processImages([file]);
      if (photo) onAddImage(photo);
    }
    // One by one, because a slow phone can't compress two videos at once. They would stay uncompressed.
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
