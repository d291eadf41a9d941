import * as Haptics from 'expo-haptics';
import { Platform } from 'react-native';

export type HapticStrength = 'light' | 'medium' | 'heavy';

/** Triggers haptic feedback, where `true` means light. Does nothing in a browser. */
export function haptic(strength: HapticStrength | boolean | undefined) {
  if (!strength || Platform.OS === 'web') return;
  Haptics.impactAsync(styles[strength === true ? 'light' : strength]).catch(console.warn);
}

const styles = {
  light: Haptics.ImpactFeedbackStyle.Light,
  medium: Haptics.ImpactFeedbackStyle.Medium,
  heavy: Haptics.ImpactFeedbackStyle.Heavy,
};
