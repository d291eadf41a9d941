import { Album, Asset } from 'expo-media-library';

/** Saves a picture to an album in the photo library. Creates the album if needed. */
export async function saveToAlbum(uri: string, title: string): Promise<void> {
  const asset = await Asset.create(uri);
  const album = await Album.get(title);
  if (album) await album.add(asset);
  else await Album.create(title, [asset], true);
}
