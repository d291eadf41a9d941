import { BCText, type BCTextProps } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import { themeColors } from '../../utils/themeColors';

export const UnderlinedText = ({ style, ...props }: BCTextProps) => (
  <BCText m="auto" color={themeColors.main} {...props} style={[styles.underlined, style]} />
);

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } });
