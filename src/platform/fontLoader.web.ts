import { Asset } from 'expo-asset';

/** In milliseconds. A stalled download must not block the start. A font that arrives later is still applied. */
const PATIENCE = 5000;

export async function loadFonts(files: Readonly<Record<string, number>>): Promise<void> {
  const faces = Object.entries(files).map(([family, file]) => new FontFace(family, `url("${Asset.fromModule(file).uri}")`));
  const loaded = Promise.all(faces.map(async (face) => document.fonts.add(await face.load())));
  await Promise.race([loaded, new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
}
