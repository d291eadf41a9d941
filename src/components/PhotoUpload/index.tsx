import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { useT } from '../../hooks/useT';
import type { VideoRecord } from '../../utils/media/compressVideo';
import type { PreparedImage } from '../../utils/media/processImage';
import { BottomOptionsModal } from '../modals/BottomOptionsModal';
import { usePhotoSources } from './usePhotoSources';

export type PhotoUploadProps = {
  /** Called for each photo as soon as it is ready, so one selection may cause several calls. */
  onAddImage: (image: PreparedImage) => void;
  /** Called for each video. Without it only photos are offered. */
  onAddVideo?: (video: VideoRecord) => void;
  /** Renders the caller's button, which opens the sheet. */
  children: (showActionSheet: () => void) => ReactElement;
  /** Route key of the calling screen. The app's gallery needs it to return several photos, as the parameter `imagesSelected`. */
  routeKey?: string;
  selectorParams?: Readonly<{ maxAmountOfPictures?: number; screenTitle?: string; confirmButtonLabel?: string }>;
  /** Whether to use the phone's gallery instead of the app's. It passes several photos and videos to the callbacks. */
  openNativeGallery?: boolean;
};

/** Sheet for taking or choosing photos and videos. */
export function PhotoUpload({ children, ...props }: PhotoUploadProps) {
  const t = useT();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { launchLibrary, launchCamera } = usePhotoSources(props);

  const close = () => setIsSheetOpen(false);
  const closeAnd = (launch: () => void) => () => {
    close();
    launch();
  };

  return (
    <View accessible={false}>
      {children(() => setIsSheetOpen(true))}
      <BottomOptionsModal
        isVisible={isSheetOpen}
        onClose={close}
        title={t('photoUpload.chooseSource')}
        options={[
          { title: t('photoUpload.fromLibrary'), testId: 'photo-upload-library', onPress: closeAnd(launchLibrary) },
          { title: t('photoUpload.fromCamera'), testId: 'photo-upload-camera', onPress: closeAnd(launchCamera) },
        ]}
      />
    </View>
  );
}
