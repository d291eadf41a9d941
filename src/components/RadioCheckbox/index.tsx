import { RadioCircle } from '@brcv/brindlecove-shared-react';
import { TouchableOpacity } from 'react-native';
import { themeColors } from '../../utils/themeColors';

type RadioCheckboxProps = {
  isActive: boolean;
  /** Not needed in a row that handles presses itself. */
  onPress?: () => void;
  disabled?: boolean;
  size?: number;
};

/** Round mark for lists with a single choice. */
export function RadioCheckbox({ isActive, onPress, disabled = false, size = 24 }: RadioCheckboxProps) {
  const mark = (
    <RadioCircle
      selected={isActive}
      size={size}
      dotColor={themeColors.main}
      style={{ borderColor: isActive ? themeColors.main : themeColors.midGrey }}
    />
  );
  if (!onPress) return mark;
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isActive}
      disabled={disabled}
      hitSlop={(44 - size) / 2}
      onPress={() => onPress()}
    >
      {mark}
    </TouchableOpacity>
  );
}
