import { Album, Asset } from 'expo-media-library';

/** Moves a picture of the app's own files into an album of the phone's photo library; the first one makes the album. */
export async function saveToAlbum(uri: string, title: string): Promise<void> {
  const asset = await Asset.create(uri);
  const album = await Album.get(title);
  if (album) await album.add(asset);
  else await Album.create(title, [asset], true);
}
