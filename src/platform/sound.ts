import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** Longer than any of the app's sounds, in milliseconds. */
const LONGEST = 5000;

let audioMode: Promise<void> | undefined;

/** Plays one of the app's sound files once: not on a phone that is set to silent, and without stopping the cleaner's music. */
export function playSound(file: number) {
  play(file).catch((error) => console.warn('The sound does not play:', error));
}

async function play(file: number) {
  audioMode ??= setAudioModeAsync({ playsInSilentMode: false, interruptionMode: 'mixWithOthers' });
  await audioMode;
  const player = createAudioPlayer(file);
  player.play();
  setTimeout(() => {
    player.remove();
    // Otherwise the phone would keep each one, until it has none left for any sound.
    player.release();
  }, LONGEST);
}
