import { BCText } from '@brcv/brindlecove-shared-react';
import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { RadioCheckbox } from '../../../components/RadioCheckbox';

type InstantPayoutsOptionProps = {
  title: string;
  description: string;
  badge?: ReactElement;
  isActive: boolean;
  disabled?: boolean;
  onToggle: () => void;
};

export const InstantPayoutsOption = ({ title, description, badge, isActive, disabled = false, onToggle }: InstantPayoutsOptionProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isActive}
    disabled={disabled || isActive}
    style={[styles.option, disabled && styles.disabled]}
    onPress={onToggle}
  >
    <View style={styles.row}>
      <RadioCheckbox size={16} isActive={isActive} />
      <BCText textStyle="headline1" style={styles.title}>
        {title}
      </BCText>
      {badge}
    </View>
    <BCText style={styles.description}>{description}</BCText>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  option: { gap: 8, paddingBottom: 8 },
  disabled: { opacity: 0.5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  description: { marginLeft: 24 },
});
