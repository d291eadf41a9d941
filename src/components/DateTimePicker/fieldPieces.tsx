import { BCText, type BCTextProps } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { themeColors } from '../../utils/themeColors';

export const BoxOutInitialText = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.row, style]} />;

export const BCTextStyled = ({ isInvalid = false, style, ...props }: BCTextProps & { isInvalid?: boolean }) => (
  <BCText textStyle="caption" {...props} style={[{ color: isInvalid ? themeColors.redError : themeColors.midGrey }, style]} />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center' } });
