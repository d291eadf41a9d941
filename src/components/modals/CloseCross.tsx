import { type GlyphName, Icon } from '@brcv/brindlecove-shared-react/Icon';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { useT } from '../../hooks/useT';
import { themeColors } from '../../utils/themeColors';

type CloseCrossProps = { name?: GlyphName; size?: number; color?: string; style?: StyleProp<ViewStyle>; onPress: () => void };

export function CloseCross({ name = 'xmark', size = 20, color = themeColors.secondary, style, onPress }: CloseCrossProps) {
  const t = useT();
  return (
    <TouchableOpacity accessibilityLabel={t('close')} accessibilityRole="button" style={[styles.corner, style]} onPress={onPress}>
      <Icon name={name} size={size} color={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 0, right: 0, minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
