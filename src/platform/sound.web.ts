import { Asset } from 'expo-asset';

/** Plays a sound file once. Browsers refuse before the first click on the page. */
export function playSound(file: number) {
  new Audio(Asset.fromModule(file).uri).play().catch(() => {});
}
