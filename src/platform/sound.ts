import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** In milliseconds. Longer than any of the app's sounds. */
const LONGEST = 5000;

let audioMode: Promise<void> | undefined;

/** Plays a sound file once, without stopping the cleaner's music. Silent mode mutes it. */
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
    // Otherwise the phone would run out of players.
    player.release();
  }, LONGEST);
}
