import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { themeColors } from '../../../../../utils/themeColors';

export type CalendarDayProps = {
  day: string;
  isSelected?: boolean;
  isToday?: boolean;
  /** Whether to show a dot below the number. */
  isMarked?: boolean;
  onPress?: (day: string) => void;
};

export const CalendarDay = ({ day, isSelected = false, isToday = false, isMarked = false, onPress }: CalendarDayProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-selected={isSelected}
    aria-pressed={isSelected}
    style={styles.cell}
    onPress={() => onPress?.(day)}
  >
    <View style={[styles.circle, isSelected && styles.selected]}>
      <BCText allowFontScaling={false} color={isSelected ? 'white' : isToday ? 'main' : 'text'} style={styles.number}>
        {Number(day.slice(8))}
      </BCText>
      {isMarked && <View style={[styles.dot, isSelected && styles.dotOnSelected]} />}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cell: { flex: 1, height: 46, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: themeColors.main },
  number: { lineHeight: 20 },
  dot: { position: 'absolute', bottom: 4, width: 4, height: 4, borderRadius: 2, backgroundColor: themeColors.main },
  dotOnSelected: { backgroundColor: themeColors.white },
});
