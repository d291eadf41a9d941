import { StyleSheet, View } from 'react-native';
import { BCText } from '../../BCText';
import { useTheme } from '../../theme';
import { HighlightButton } from '../HighlightButton';

type CalendarDayProps = { day: number; isChosen: boolean; isEnabled: boolean; onPress: () => void };

export function CalendarDay({ day, isChosen, isEnabled, onPress }: CalendarDayProps) {
  const { colors } = useTheme();
  const color = (isPressed: boolean) => {
    if (isPressed && !isChosen) return 'main';
    if (!isEnabled) return 'disabledDate';
    return isChosen ? 'white' : 'text';
  };

  return (
    <HighlightButton aria-selected={isChosen} aria-pressed={isChosen} disabled={!isEnabled} style={styles.touchArea} onPress={onPress}>
      {(isPressed) => (
        <View style={[styles.day, isChosen && { backgroundColor: colors.main }]}>
          <BCText allowFontScaling={false} color={color(isPressed)} textStyle="caption2" style={styles.text}>
            {day}
          </BCText>
        </View>
      )}
    </HighlightButton>
  );
}

// The visible day is 32 by 32. The touch area is larger.
const styles = StyleSheet.create({
  touchArea: { height: 48, marginVertical: -8, alignItems: 'center', justifyContent: 'center' },
  day: { width: 32, height: 32, borderRadius: 4, justifyContent: 'center' },
  text: { lineHeight: 17, textAlign: 'center' },
});
