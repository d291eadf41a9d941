import { type SyntheticEvent, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VideoViewProps } from './VideoView';

/** On iPhones, Safari only has its own function for full screen. */
type PhonePlayer = HTMLVideoElement & { webkitEnterFullscreen?: () => void };

export function VideoView({ ref, uri, rate, autoPlay = true, onChange, ...props }: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (video.current) video.current.playbackRate = rate;
  }, [rate]);
  useImperativeHandle(ref, () => ({
    play: () => {
      if (video.current?.error) video.current.load();
      video.current?.play().catch((error) => console.warn('The video does not play:', error));
    },
    pause: () => video.current?.pause(),
    enterFullscreen: async () => {
      const player: PhonePlayer | null = video.current;
      try {
        if (player?.requestFullscreen) await player.requestFullscreen();
        else player?.webkitEnterFullscreen?.();
      } catch (error) {
        console.warn('No full screen:', error);
      }
    },
  }));

  const report = ({ currentTarget: { paused, playbackRate, currentTime, buffered } }: SyntheticEvent<HTMLVideoElement>) =>
    onChange({
      playbackRate: paused ? 0 : playbackRate,
      currentTime,
      playableDuration: buffered.length > 0 ? buffered.end(buffered.length - 1) : 0,
    });

  return (
    <View {...props}>
      {/* biome-ignore lint/a11y/useMediaCaption: the cleaners' own videos have no captions */}
      <video
        ref={video}
        src={uri}
        autoPlay={autoPlay}
        playsInline
        style={styles.fill}
        onLoadStart={() => onChange({ isLoading: autoPlay })}
        onWaiting={() => onChange({ isLoading: true })}
        onPlaying={() => onChange({ isLoading: false })}
        onCanPlayThrough={(event) => {
          onChange({ isLoading: false });
          report(event);
        }}
        // After an error, the video counts as paused, so that it can be played again.
        onError={() => onChange({ isLoading: false, playbackRate: 0 })}
        onPlay={report}
        onPause={report}
        onRateChange={report}
        onTimeUpdate={report}
        onEnded={({ currentTarget }) => {
          currentTarget.currentTime = 0;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%', objectFit: 'contain' } });
