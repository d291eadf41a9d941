import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';

export type PhotoSize = { width: number; height: number };

export type RenderOptions = {
  /** The width follows in proportion. */ height?: number;
  isMirrored?: boolean /** From 0 to 1. */;
  quality: number;
};

/** A new JPEG file, made from a photo. */
export async function renderPhoto(uri: string, { height, isMirrored, quality }: RenderOptions): Promise<PhotoSize & { uri: string }> {
  const photo = ImageManipulator.manipulate(uri);
  if (height) photo.resize({ height });
  // A full turn leaves nothing of the phone's own orientation to be applied a second time.
  photo.rotate(360);
  if (isMirrored) photo.flip('horizontal');
  const rendered = await photo.renderAsync();
  return rendered.saveAsync({ format: SaveFormat.JPEG, compress: quality });
}

export async function photoSize(uri: string): Promise<PhotoSize> {
  const { width, height } = await ImageManipulator.manipulate(uri).renderAsync();
  return { width, height };
}
