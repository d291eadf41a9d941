import { useEventListener } from 'expo';
import { VideoView as NativeView, useVideoPlayer } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = { play: () => void; pause: () => void; enterFullscreen: () => void };

/** Times in seconds. */
export type VideoStatus = {
  isLoading: boolean;
  /** How fast it plays: 0 while it stands still. */
  playbackRate: number;
  currentTime: number;
  playableDuration: number;
};

export type VideoViewProps = {
  ref: Ref<VideoHandle>;
  uri: string;
  /** How fast it shall play. */
  rate: number;
  autoPlay?: boolean;
  onChange: (change: Partial<VideoStatus>) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** A video, which plays at once where it is to, and rests at its beginning when it is over. */
export function VideoView({ ref, uri, rate, autoPlay = true, onChange, ...props }: VideoViewProps) {
  const view = useRef<NativeView>(null);
  const player = useVideoPlayer(uri, (player) => {
    if (autoPlay) player.play();
  });

  useEventListener(player, 'statusChange', ({ status }) =>
    // One that fails waits to be played again.
    onChange({ isLoading: status === 'loading', ...(status === 'error' && { playbackRate: 0 }) }),
  );
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    // It would go on telling the time of a video that stands still.
    player.timeUpdateEventInterval = isPlaying ? 0.25 : 0;
    onChange({ playbackRate: isPlaying ? player.playbackRate : 0 });
  });
  useEventListener(player, 'playbackRateChange', ({ playbackRate }) => onChange({ playbackRate: player.playing ? playbackRate : 0 }));
  useEventListener(player, 'timeUpdate', ({ currentTime, bufferedPosition }) => {
    // The last one may come when the video is back at its beginning already.
    if (player.playing) onChange({ currentTime, playableDuration: bufferedPosition });
  });
  useEventListener(player, 'playToEnd', () => {
    player.pause();
    player.currentTime = 0;
    onChange({ currentTime: 0 });
  });
  useEffect(() => {
    player.playbackRate = rate;
  }, [player, rate]);
  useImperativeHandle(ref, () => ({
    play: () => {
      if (player.status === 'error') player.replace(uri);
      player.play();
    },
    pause: () => player.pause(),
    enterFullscreen: () => view.current?.enterFullscreen(),
  }));

  return <NativeView {...props} ref={view} player={player} contentFit="contain" nativeControls={false} />;
}
