import { CommonActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import type { LibraryPhoto, PhotoLibrary } from '../../../platform/photoLibrary';
import { logError } from '../../../utils/logError';
import { PHOTO_FAILED, processImages } from '../../../utils/media/processImage';
import type { MultipleImageSelectorParams } from '.';

/** Prepares the chosen photos and gives them to the screen that has asked for them. */
export function useHandOver(
  library: PhotoLibrary,
  { previousRouteName, previousRouteKey, onAddImage, maxAmountOfPictures }: MultipleImageSelectorParams,
) {
  const navigation = useNavigation();
  const [loading, setLoading] = useState(false);

  const send = async (photos: LibraryPhoto[]) => {
    const imagesSelected = await processImages(await Promise.all(photos.map(library.read)));
    const [first] = imagesSelected;
    // The cleaner may have left meanwhile; without a single photo the choice stands to be changed.
    if (!first || !navigation.isFocused()) return;
    if (maxAmountOfPictures === 1) onAddImage?.(first);
    if (previousRouteName) {
      const params = { key: previousRouteKey, imagesSelected };
      navigation.dispatch(CommonActions.navigate(previousRouteName, params, { merge: true, pop: true }));
    } else navigation.goBack();
  };

  const handOver = async (photos: LibraryPhoto[]) => {
    if (photos.length === 0) return navigation.goBack();
    setLoading(true);
    await send(photos).catch((error) => logError(error, { userMessage: PHOTO_FAILED }));
    setLoading(false);
  };

  return { loading, handOver };
}
