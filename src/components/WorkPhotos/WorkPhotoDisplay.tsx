import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedReaction, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useT } from '../../hooks/useT';
import { GestureControlledImage } from '../GestureControlledImage';

const GAP = 20;

type WorkPhotoDisplayProps = { photoUrl: string; beforeUrl?: string };

/** Zoomable photo of the cleaner's work. A photo from before the work, if there is one, is shown above it. */
export function WorkPhotoDisplay({ photoUrl, beforeUrl }: WorkPhotoDisplayProps) {
  const t = useT();
  const window = useWindowDimensions();
  // Two photos have to fit on a small phone.
  const height = Math.min(320, (window.height * 0.9 - GAP) / 2);
  const size = { width: height * 0.75, height };

  const isBeforeActive = useSharedValue(false);
  const isAfterActive = useSharedValue(false);
  const isBeforeInFront = useSharedValue(false);
  useAnimatedReaction(
    () => isBeforeActive.get(),
    (isActive) => isActive && isBeforeInFront.set(true),
  );
  useAnimatedReaction(
    () => isAfterActive.get(),
    (isActive) => isActive && isBeforeInFront.set(false),
  );
  const before = useAnimatedStyle(() => ({ opacity: shownUnless(isAfterActive), zIndex: isBeforeInFront.get() ? 20 : 10 }));
  const after = useAnimatedStyle(() => ({ opacity: shownUnless(isBeforeActive), zIndex: isBeforeInFront.get() ? 10 : 20 }));

  if (!beforeUrl) return <GestureControlledImage uri={photoUrl} width={240} height={320} />;
  return (
    <View style={styles.pair}>
      <Animated.View style={before}>
        <GestureControlledImage {...size} uri={beforeUrl} label={t('uploadBeforeAfterPicturesModal.before')} active={isBeforeActive} />
      </Animated.View>
      <Animated.View style={after}>
        <GestureControlledImage {...size} uri={photoUrl} label={t('uploadBeforeAfterPicturesModal.after')} active={isAfterActive} />
      </Animated.View>
    </View>
  );
}

function shownUnless(isOtherActive: SharedValue<boolean>) {
  'worklet';
  return withTiming(isOtherActive.get() ? 0 : 1, { duration: 50 });
}

const styles = StyleSheet.create({ pair: { gap: GAP } });
