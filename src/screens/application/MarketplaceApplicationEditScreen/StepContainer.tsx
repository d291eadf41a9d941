import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { containerShadowProps, themeColors } from '../../../utils/themeColors';

export function StepContainer({ noPadding = false, children }: { noPadding?: boolean; children: ReactNode }) {
  const { width, height } = useWindowDimensions();
  const room = { paddingVertical: Math.round(height * 0.014), paddingHorizontal: Math.round(width * 0.05) };
  return <View style={[styles.card, !noPadding && room]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { margin: 16, borderRadius: 8, backgroundColor: themeColors.white, elevation: 3, ...containerShadowProps },
});
