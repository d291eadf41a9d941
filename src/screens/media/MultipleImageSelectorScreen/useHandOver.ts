import { CommonActions, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useSending } from '../../../hooks/useSending';
import type { LibraryPhoto, PhotoLibrary } from '../../../platform/photoLibrary';
import { logError } from '../../../utils/logError';
import { PHOTO_FAILED, type PreparedImage, processImages } from '../../../utils/media/processImage';
import type { MultipleImageSelectorParams } from '.';

/** Prepares the chosen photos and gives them to the screen that has asked for them. */
export function useHandOver(library: PhotoLibrary, { previousRouteKey, onAddImage, maxAmountOfPictures }: MultipleImageSelectorParams) {
  const navigation = useNavigation();
  const [loading, whileSending] = useSending();
  const isCancelled = useRef(false);

  /** One that has left the library meanwhile, or can't be opened, holds up no other. */
  const prepare = (photo: LibraryPhoto) => library.read(photo).then((source) => processImages([source]), tell);

  const send = async (photos: LibraryPhoto[]) => {
    const imagesSelected: PreparedImage[] = [];
    for (const photo of photos) imagesSelected.push(...(await prepare(photo)));
    const [first] = imagesSelected;
    // Without a single photo the choice stands to be changed.
    if (!first || isCancelled.current) return;
    if (maxAmountOfPictures === 1) onAddImage?.(first);
    if (previousRouteKey) navigation.dispatch({ ...CommonActions.setParams({ imagesSelected }), source: previousRouteKey });
    // A push message may have led elsewhere meanwhile.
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
