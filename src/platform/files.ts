import * as DocumentPicker from 'expo-document-picker';
import * as ImagePicker from 'expo-image-picker';

export type PickedFile = { uri: string; name: string; type: string; kind: 'image' | 'video' | 'document'; width?: number; height?: number };

export type MediaOptions = { images?: boolean; videos?: boolean /** How many at most; 1 when not given. */; most?: number };

/** Photos and videos that the cleaner chooses from the phone's library; none when the choice was cancelled. */
export async function pickMedia({ images = true, videos = false, most = 1 }: MediaOptions = {}): Promise<PickedFile[]> {
  const mediaTypes: ImagePicker.MediaType[] = [...(images ? (['images'] as const) : []), ...(videos ? (['videos'] as const) : [])];
  const result = await ImagePicker.launchImageLibraryAsync({ mediaTypes, allowsMultipleSelection: most > 1, selectionLimit: most });
  return (result.assets ?? []).map(({ uri, fileName, mimeType, type, width, height }) => {
    const kind = type === 'video' ? 'video' : 'image';
    return {
      uri,
      name: fileName ?? `${kind}-${Date.now()}`,
      type: mimeType ?? (kind === 'video' ? 'video/mp4' : 'image/jpeg'),
      kind,
      width,
      height,
    };
  });
}

/** A document of one of the given types; none when the choice was cancelled. */
export async function pickDocument(types: string[]): Promise<PickedFile | undefined> {
  const result = await DocumentPicker.getDocumentAsync({ type: types, copyToCacheDirectory: true });
  const asset = result.assets?.[0];
  return asset && { uri: asset.uri, name: asset.name, type: asset.mimeType ?? 'application/octet-stream', kind: 'document' };
}
