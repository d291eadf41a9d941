import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { useT } from '../../hooks/useT';
import type { VideoRecord } from '../../utils/media/compressVideo';
import type { PreparedImage } from '../../utils/media/processImage';
import { BottomOptionsModal } from '../modals/BottomOptionsModal';
import { usePhotoSources } from './usePhotoSources';

export type PhotoUploadProps = {
  /** Gets each photo; several of one choice follow each other at once. */
  onAddImage: (image: PreparedImage) => void;
  /** Gets each video; without it only photos are offered. */
  onAddVideo?: (video: VideoRecord) => void;
  /** Draws the caller's own button, which opens the sheet. */
  children: (showActionSheet: () => void) => ReactElement;
  /** The key of the calling screen where it wants several photos of the library at once, as its parameter `imagesSelected`. */
  routeKey?: string;
  selectorParams?: Readonly<{ maxAmountOfPictures?: number; screenTitle?: string; confirmButtonLabel?: string }>;
  /** The phone's own gallery in place of the app's: several photos and videos at once, each handed to its function. */
  openNativeGallery?: boolean;
};

/** Lets the cleaner take or choose photos and videos, wherever a screen wants some. */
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
