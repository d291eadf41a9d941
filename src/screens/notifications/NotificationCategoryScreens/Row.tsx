/*
 * Stacks its children with fixed gaps and padding on white, or on light grey if `isGrey` is set,
 * as the later style overrides the earlier one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../utils/themeColors';

export const Row = ({ isGrey = false, children }: { isGrey?: boolean; children: ReactNode }) => (
  <View style={[styles.row, isGrey && styles.grey]}>{children}</View>
);

const styles = StyleSheet.create({
  row: { gap: 16, paddingVertical: 20, paddingHorizontal: 16, backgroundColor: themeColors.white },
  grey: { backgroundColor: themeColors.lightGrey },
});
