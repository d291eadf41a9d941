import { createAudioPlayer } from 'expo-audio';

/** Plays one of the app's sound files once. */
export function playSound(file: number) {
  const player = createAudioPlayer(file);
  player.addListener('playbackStatusUpdate', ({ didJustFinish }) => {
    if (didJustFinish) player.remove();
  });
  player.play();
}
