import type { ReactNode } from 'react';
import { PixelRatio, StyleSheet, View, type ViewProps } from 'react-native';

/** Box around an icon, so that the texts next to several icons are aligned. It is as high as a line of text. */
export function BCIconWrapper({ icon, style, ...props }: ViewProps & { icon?: ReactNode }) {
  return (
    <View {...props} style={[styles.box, { height: 22 * PixelRatio.getFontScale() }, style]}>
      {icon}
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: 22, paddingRight: 4, alignItems: 'center', justifyContent: 'center' } });
