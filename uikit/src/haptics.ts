import * as Haptics from 'expo-haptics';
import { Platform } from 'react-native';

export type HapticStrength = 'light' | 'medium' | 'heavy';

/** A short tap that the finger feels; `true` is a light one. Nothing where the device can't. */
export function haptic(strength: HapticStrength | boolean | undefined) {
  if (!strength || Platform.OS === 'web') return;
  Haptics.impactAsync(styles[strength === true ? 'light' : strength]).catch(console.warn);
}

const styles = {
  light: Haptics.ImpactFeedbackStyle.Light,
  medium: Haptics.ImpactFeedbackStyle.Medium,
  heavy: Haptics.ImpactFeedbackStyle.Heavy,
};
