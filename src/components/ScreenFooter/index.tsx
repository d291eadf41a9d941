import { BCCard, BCContainer, BCDivider } from '@brcv/brindlecove-shared-react';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBottomInset } from '../../hooks/useBottomInset';

type ScreenFooterProps = ComponentProps<typeof BCContainer> & {
  showDivider?: boolean;
  minHeight?: number;
  /** Colour of the area below the bar, next to the edge of the screen. */
  backgroundColor?: string;
  /** Whether there are two buttons, one below the other. */
  double?: boolean;
};

/** Bar with the main buttons of a screen, above the system navigation bar. */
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
