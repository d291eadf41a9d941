import { Asset } from 'expo-asset';

/** Plays one of the app's sound files once. Before the page's first click a browser refuses. */
export function playSound(file: number) {
  new Audio(Asset.fromModule(file).uri).play().catch(() => {});
}
