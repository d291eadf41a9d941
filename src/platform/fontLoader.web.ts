import { Asset } from 'expo-asset';

export async function loadFonts(files: Readonly<Record<string, number>>): Promise<void> {
  const faces = Object.entries(files).map(([family, file]) => new FontFace(family, `url("${Asset.fromModule(file).uri}")`));
  await Promise.all(faces.map(async (face) => document.fonts.add(await face.load())));
}
