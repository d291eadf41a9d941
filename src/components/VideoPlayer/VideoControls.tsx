import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { useEffect, useState } from 'react';
import { ActivityIndicator, Animated, Platform, Pressable, StyleSheet, View } from 'react-native';
import { setTestId } from '../../utils/testIds';
import { themeColors } from '../../utils/themeColors';

type VideoControlsProps = {
  isLoading: boolean;
  isPlaying: boolean;
  /** Time that has been played, as a text. */
  time: string;
  /** Part that has been played, in percent. */
  progress: number;
  playbackRate: number;
  onPlayPause: () => void;
  onPlaybackRateChange: () => void;
  onFullscreenPress: () => void;
};

const SHOWN_FOR = 5000;

/** Play button, which fades out during playback, and a control bar at the bottom. */
export function VideoControls({ isLoading, isPlaying, time, progress, playbackRate, ...actions }: VideoControlsProps) {
  const opacity = useFading(isPlaying);
  return (
    <View pointerEvents="box-none" style={styles.cover}>
      <Pressable {...setTestId('video-player-play-button')} role="button" style={styles.top} onPress={actions.onPlayPause}>
        <Animated.View style={[styles.box, { opacity }]}>
          {isLoading ? (
            <ActivityIndicator size="small" color={themeColors.white} />
          ) : (
            <Icon name={isPlaying ? 'pause' : 'play'} size={24} color={themeColors.white} />
          )}
        </Animated.View>
      </Pressable>
      <View style={styles.bar}>
        <BCText textStyle="body2" color="white" mx="10px">
          {time}
        </BCText>
        <View style={styles.track}>
          <View style={[styles.played, { width: `${progress}%` }]} />
        </View>
        <Pressable
          {...setTestId('video-player-speed-button')}
          role="button"
          style={[styles.button, styles.speed]}
          onPress={actions.onPlaybackRateChange}
        >
          <BCText color="white">{playbackRate || 1}x</BCText>
        </Pressable>
        <Pressable
          {...setTestId('video-player-fullscreen-button')}
          role="button"
          style={[styles.button, styles.fullscreen]}
          onPress={actions.onFullscreenPress}
        >
          <Icon name="up-right-and-down-left-from-center" size={14} color={themeColors.white} />
        </Pressable>
      </View>
    </View>
  );
}

/** Shows the button, and fades it out after the video has played for a while. */
function useFading(isPlaying: boolean) {
  const [opacity] = useState(() => new Animated.Value(1));
  useEffect(() => {
    if (!isPlaying) return;
    const fading = Animated.timing(opacity, { toValue: 0, delay: SHOWN_FOR, duration: 300, useNativeDriver: Platform.OS !== 'web' });
    fading.start();
    return () => {
      fading.stop();
      opacity.setValue(1);
    };
  }, [isPlaying, opacity]);
  return opacity;
}

const shade = `${themeColors.text}CC`;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, justifyContent: 'space-between' },
  top: { width: '100%', alignItems: 'center' },
  box: { width: 60, height: 50, alignItems: 'center', justifyContent: 'center', backgroundColor: shade },
  bar: { height: 30, flexDirection: 'row', alignItems: 'center', backgroundColor: shade },
  track: { flex: 1, height: 4, backgroundColor: themeColors.white },
  played: { height: '100%', maxWidth: '100%', backgroundColor: themeColors.main },
  button: { height: '100%', alignItems: 'center', justifyContent: 'center' },
  speed: { width: 55 },
  fullscreen: { width: 45 },
});
