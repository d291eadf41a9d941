import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

/** Box of fixed size around an icon, so that the texts next to several icons are aligned. */
export const BCIconWrapper = ({ icon, style, ...props }: ViewProps & { icon?: ReactNode }) => (
  <View {...props} style={[styles.box, style]}>
    {icon}
  </View>
);

const styles = StyleSheet.create({ box: { width: 22, height: 22, paddingRight: 4, alignItems: 'center', justifyContent: 'center' } });
