/*
 * Draws the rounded, shadowed box around a card's content.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { containerShadowProps, themeColors } from '../../../../utils/themeColors';

type CardFrameProps = { children: ReactNode; backgroundColor?: string };

/**
 * The background comes last in the style array, so it wins over one set in the shared card style.
 */
export const CardFrame = ({ children, backgroundColor = themeColors.white }: CardFrameProps) => (
  <View style={[styles.card, { backgroundColor }]}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    marginTop: 8,
    marginHorizontal: 8,
    borderRadius: 5,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    ...containerShadowProps,
  },
});
