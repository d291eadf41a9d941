import { BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import { themeColors } from '../../../utils/themeColors';

type ChipProps = {
  text: string;
  icon?: ReactElement;
  onChipPress: () => void;
  /** Called when the cross is pressed. Without it, there is no cross. */
  onDismiss?: () => void;
};

/** Active filter. */
export function Chip({ text, icon, onChipPress, onDismiss }: ChipProps) {
  const t = useT();
  return (
    <View style={styles.chip}>
      <TouchableOpacity accessibilityRole="button" style={styles.label} onPress={onChipPress}>
        {icon}
        <BCText textStyle="body2" color="white" allowFontScaling={false}>
          {text}
        </BCText>
      </TouchableOpacity>
      {onDismiss && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={t('delete')}
          hitSlop={{ top: 8, right: 8, bottom: 8 }}
          style={styles.cross}
          onPress={onDismiss}
        >
          <Icon name="circle-xmark" size={16} color={themeColors.white} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', height: 32, borderRadius: 16, backgroundColor: themeColors.main },
  label: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 4, paddingHorizontal: 12 },
  cross: { paddingRight: 8 },
});
