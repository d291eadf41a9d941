import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VideoViewProps } from './VideoView';

/** On iPhones, Safari only has its own function for full screen. */
type PhonePlayer = HTMLVideoElement & { webkitEnterFullscreen?: () => void };

export function VideoView({ ref, uri, rate, autoPlay = true, onChange, ...props }: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null);

  const report = () => {
    if (!video.current) return;
    const { paused, error, readyState, HAVE_FUTURE_DATA, playbackRate, currentTime, buffered } = video.current;
    // After an error, the video counts as paused, so that it can be played again.
    const isPlaying = !paused && !error;
    onChange({
      isLoading: isPlaying && readyState < HAVE_FUTURE_DATA,
      playbackRate: isPlaying ? playbackRate : 0,
      currentTime,
      playableDuration: buffered.length > 0 ? buffered.end(buffered.length - 1) : 0,
    });
  };

  const play = () => {
    if (video.current?.error) video.current.load();
    video.current
      ?.play()
      .catch((error) => console.warn('The video does not play:', error))
      .then(report);
  };

  // Unlike the attribute `autoplay`, `play` fails if the browser only plays videos after a press, as on iPhones.
  const start = useEffectEvent(() => {
    if (autoPlay) play();
  });
  useEffect(() => start(), []);
  useEffect(() => {
    if (video.current) video.current.playbackRate = rate;
  }, [rate]);
  useImperativeHandle(ref, () => ({
    play,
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

  return (
    <View {...props}>
      {/* biome-ignore lint/a11y/useMediaCaption: the cleaners' own videos have no captions */}
      <video
        ref={video}
        src={uri}
        playsInline
        style={styles.fill}
        onPlay={report}
        onPlaying={report}
        onWaiting={report}
        onPause={report}
        onRateChange={report}
        onTimeUpdate={report}
        onError={report}
        // If `uri` changes while the video plays, Safari only reports this event.
        onEmptied={report}
        onEnded={({ currentTarget }) => {
          currentTarget.currentTime = 0;
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { width: '100%', height: '100%', objectFit: 'contain' } });
