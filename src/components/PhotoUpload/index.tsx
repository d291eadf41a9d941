import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { useT } from '../../hooks/useT';
import type { VideoRecord } from '../../utils/media/compressVideo';
import type { PreparedImage } from '../../utils/media/processImage';
import { BottomOptionsModal } from '../modals/BottomOptionsModal';
import { usePhotoSources } from './usePhotoSources';

export type PhotoUploadProps = {
  /** Called for each photo from the camera or the phone's gallery. The app's gallery only calls it if `maxAmountOfPictures` is 1. */
  onAddImage: (image: PreparedImage) => void;
  /** Called for each video. Without it only photos are offered, as always in the app's gallery. */
  onAddVideo?: (video: VideoRecord) => void;
  /** Renders the caller's button, which opens the sheet. */
  children: (showActionSheet: () => void) => ReactElement;
  /** Route key of the screen that receives the photos from the app's gallery, as its parameter `imagesSelected`. */
  routeKey?: string;
  selectorParams?: Readonly<{ maxAmountOfPictures?: number; screenTitle?: string; confirmButtonLabel?: string }>;
  /** Whether to use the phone's gallery instead of the app's. */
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
