import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { containerShadowProps, themeColors } from '../../../../utils/themeColors';

type CardFrameProps = { children: ReactNode; backgroundColor?: string };

export const CardFrame = ({ children, backgroundColor = themeColors.white }: CardFrameProps) => (
  <View style={[styles.card, { backgroundColor }]}>{children}</View>
);

/** The coloured foot of a card that tells what has become of a bid. */
export const CardFoot = ({ children }: { children: ReactNode }) => <View style={styles.foot}>{children}</View>;

const styles = StyleSheet.create({
  card: {
    marginTop: 8,
    marginHorizontal: 8,
    borderRadius: 5,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    ...containerShadowProps,
  },
  foot: {
    gap: 8,
    padding: 8,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: themeColors.blueCardOffer,
  },
});
