import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { themeColors } from '../../../utils/themeColors';

type NumberedCardProps = { sectionNumber: number; disabled: boolean; children: ReactNode };

export const NumberedCard = ({ sectionNumber, disabled, children }: NumberedCardProps) => (
  <View style={[styles.place, disabled && styles.faint]}>
    <BCCard>{children}</BCCard>
    <View style={styles.circle}>
      <BCText textStyle="headline1" color={themeColors.main}>
        {sectionNumber}
      </BCText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { width: '95%', alignSelf: 'flex-end' },
  faint: { opacity: 0.5 },
  circle: {
    position: 'absolute',
    top: 14,
    left: -16,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 16,
    borderColor: themeColors.main,
    backgroundColor: themeColors.white,
    // Keeps the circle above the card, which has an elevation on Android.
    elevation: 6,
  },
});
