import { useEventListener } from 'expo';
import { VideoView as NativeView, useVideoPlayer } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = { play: () => void; pause: () => void; enterFullscreen: () => void };

/** Times in seconds. */
export type VideoStatus = {
  isLoading: boolean;
  /** 0 while the video is paused. */
  playbackRate: number;
  currentTime: number;
  playableDuration: number;
};

export type VideoViewProps = {
  ref: Ref<VideoHandle>;
  uri: string;
  rate: number;
  autoPlay?: boolean;
  onChange: (change: Partial<VideoStatus>) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** Video that returns to its start when it ends. */
export function VideoView({ ref, uri, rate, autoPlay = true, onChange, ...props }: VideoViewProps) {
  const view = useRef<NativeView>(null);
  const player = useVideoPlayer(uri, (player) => {
    if (autoPlay) player.play();
  });

  useEventListener(player, 'statusChange', ({ status }) =>
    // After an error, the video counts as paused, so that it can be played again.
    onChange({ isLoading: status === 'loading', ...(status === 'error' && { playbackRate: 0 }) }),
  );
  useEventListener(player, 'playingChange', ({ isPlaying }) => {
    // Otherwise the player also reports the time while it is paused.
    player.timeUpdateEventInterval = isPlaying ? 0.25 : 0;
    onChange({ playbackRate: isPlaying ? player.playbackRate : 0 });
  });
  useEventListener(player, 'playbackRateChange', ({ playbackRate }) => onChange({ playbackRate: player.playing ? playbackRate : 0 }));
  useEventListener(player, 'timeUpdate', ({ currentTime, bufferedPosition }) => {
    // The last update may arrive after the video has returned to its start.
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
