import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { BCCard } from '../BCCard';
import type { BCContainerProps } from '../BCContainer';
import { type Color, themeColor } from '../style';
import { useTheme } from '../theme';

export type SplitCardProps = Omit<BCContainerProps, 'children'> & {
  left: ReactNode;
  right: ReactNode;
  footer?: ReactNode;
  /** Colour of the line between the two parts. Without it, there is no line. */
  lineColor?: Color;
  disableShadow?: boolean;
};

/** Like `BCHorizontalCard`, but takes elements instead of components. */
export function SplitCard({ left, right, footer, lineColor, disableShadow = false, style, ...props }: SplitCardProps) {
  const theme = useTheme();
  return (
    <BCCard {...props} style={[disableShadow && styles.flat, style]}>
      <View style={styles.row}>
        {left}
        {lineColor ? <View style={[styles.line, { backgroundColor: themeColor(theme, lineColor) }]} /> : null}
        {right}
      </View>
      {footer && <View style={styles.footer}>{footer}</View>}
    </BCCard>
  );
}

const styles = StyleSheet.create({
  flat: { shadowOffset: { width: 0, height: 0 }, shadowOpacity: 0, shadowRadius: 0, elevation: 0 },
  row: { flexDirection: 'row', flexShrink: 1 },
  line: { width: 3, alignSelf: 'stretch', marginHorizontal: 8 },
  footer: { marginTop: 8 },
});
