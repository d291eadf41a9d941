import { CommonActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useSending } from '../../../hooks/useSending';
import type { LibraryPhoto, PhotoLibrary } from '../../../platform/photoLibrary';
import { logError } from '../../../utils/logError';
import { PHOTO_FAILED, type PreparedImage, processImages } from '../../../utils/media/processImage';
import type { MultipleImageSelectorParams } from '.';

/** Prepares the selected photos and passes them to the screen that asked for them. */
export function useHandOver(library: PhotoLibrary, { previousRouteKey, onAddImage, maxAmountOfPictures }: MultipleImageSelectorParams) {
  const navigation = useNavigation();
  const [loading, whileSending] = useSending();
  const isCancelled = useRef(false);

  /** Skips a photo that was deleted or can't be opened, so that the others are still passed on. */
  const prepare = (photo: LibraryPhoto) => library.read(photo).then((source) => processImages([source]), tell);

  const send = async (photos: LibraryPhoto[]) => {
    const imagesSelected: PreparedImage[] = [];
    for (const photo of photos) imagesSelected.push(...(await prepare(photo)));
    const [first] = imagesSelected;
    // If no photo could be prepared, the cleaner can change the selection.
    if (!first || isCancelled.current) return;
    if (maxAmountOfPictures === 1) onAddImage?.(first);
    if (previousRouteKey) navigation.dispatch({ ...CommonActions.setParams({ imagesSelected }), source: previousRouteKey });
    // A push message may have opened another screen.
    if (navigation.isFocused()) navigation.goBack();
  };

  const handOver = (photos: LibraryPhoto[]) => (photos.length === 0 ? navigation.goBack() : whileSending(() => send(photos)));

  const cancel = () => {
    isCancelled.current = true;
    navigation.goBack();
  };

  return { loading, handOver, cancel };
}

function tell(error: unknown): PreparedImage[] {
  logError(error, { userMessage: PHOTO_FAILED });
  return [];
}
