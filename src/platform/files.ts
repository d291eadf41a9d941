import * as DocumentPicker from 'expo-document-picker';
import { File } from 'expo-file-system';
import * as ImagePicker from 'expo-image-picker';

export type PickedFile = {
  uri: string;
  name: string;
  mimeType: string;
  kind: 'image' | 'video' | 'document';
  width?: number;
  height?: number;
  /** EXIF data of a photo, by tag name. */
  exif?: Exif;
};

export type Exif = Readonly<Record<string, unknown>>;

export type MediaOptions = {
  images?: boolean;
  videos?: boolean;
  /** Maximum number of files, 1 by default. */
  most?: number;
};

const mediaTypes = ({ images = true, videos = false }: MediaOptions): ImagePicker.MediaType[] => [
  ...(images ? (['images'] as const) : []),
  ...(videos ? (['videos'] as const) : []),
];

const pickerOptions = { aspect: [4, 3] satisfies [number, number], exif: true };

/** Opens the photo library. Returns the selected photos and videos, or none if the cleaner cancels. */
export async function pickMedia({ most = 1, ...kinds }: MediaOptions = {}): Promise<PickedFile[]> {
  const { assets } = await ImagePicker.launchImageLibraryAsync({
    mediaTypes: mediaTypes(kinds),
    allowsMultipleSelection: most > 1,
    selectionLimit: Number.isFinite(most) ? most : 0,
    ...pickerOptions,
  });
  return (assets ?? []).map(readAsset);
}

/** Opens the phone's camera app. Returns the photo or video, or none if the cleaner cancels. */
export async function captureMedia(kinds: Pick<MediaOptions, 'videos'>): Promise<PickedFile[]> {
  const { assets } = await ImagePicker.launchCameraAsync({ mediaTypes: mediaTypes(kinds), ...pickerOptions });
  return (assets ?? []).slice(0, 1).map(readAsset);
}

/**
 * Returns the photo or video from the camera app if Android has ended this app in the meantime. Picked files are left out, because they are
 * still in the library.
 */
export async function leftCaptures(): Promise<PickedFile[]> {
  const pending = await ImagePicker.getPendingResultAsync();
  const assets = pending && 'assets' in pending ? pending.assets : [];
  return (assets ?? []).filter(({ assetId }) => !assetId).map(readAsset);
}

function readAsset({ uri, fileName, mimeType, type, width, height, exif }: ImagePicker.ImagePickerAsset): PickedFile {
  const kind = type === 'video' ? 'video' : 'image';
  return {
    uri,
    name: fileName ?? `${kind}-${Date.now()}`,
    mimeType: mimeType ?? (kind === 'video' ? 'video/mp4' : 'image/jpeg'),
    kind,
    width,
    height,
    exif: exif ?? undefined,
  };
}

/** Opens the document picker. Returns the selected documents, or none if the cleaner cancels. */
export async function pickDocuments(types: string[], multiple = false): Promise<PickedFile[]> {
  const { assets } = await DocumentPicker.getDocumentAsync({ type: types, multiple, copyToCacheDirectory: true });
  return (assets ?? []).map(({ uri, name, mimeType = 'application/octet-stream' }) => ({ uri, name, mimeType, kind: 'document' }));
}

/** Returns the size in bytes. */
export async function fileSize(uri: string): Promise<number> {
  const file = new File(uri);
  if (!file.exists) throw new Error('The file can not be read.');
  return file.size;
}
