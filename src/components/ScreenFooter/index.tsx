import { BCCard, BCContainer, BCDivider } from '@brcv/brindlecove-shared-react';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomInset } from '../../hooks/useBottomInset';

type ScreenFooterProps = ComponentProps<typeof BCContainer> & {
  showDivider?: boolean;
  minHeight?: number;
  /** The colour of the strip below the bar, next to the screen's edge. */
  backgroundColor?: string;
  /** Room for two buttons, one below the other. */
  double?: boolean;
};

/** The bar at the foot of a screen with its main buttons. */
export const ScreenFooter = ({
  children,
  showDivider = true,
  double = false,
  minHeight = double ? 120 : 70,
  backgroundColor = 'transparent',
  style,
  ...bar
}: ScreenFooterProps) => (
  <View accessible={false} style={{ paddingBottom: useBottomInset(), backgroundColor }}>
    {showDivider && <BCDivider light m="0" mb="2px" />}
    <BCContainer alignCenter justifyContent="space-around" {...bar} style={[styles.bar, { minHeight }, style]}>
      <BCCard.Content py="0" style={styles.content}>
        {children}
      </BCCard.Content>
    </BCContainer>
  </View>
);

const styles = StyleSheet.create({ bar: { marginTop: -2 }, content: { width: '95%', alignItems: 'center' } });
