import { StyleSheet, View } from 'react-native';
import { BCText } from '../../BCText';
import { getMonthsShort } from '../../date';
import { useTheme } from '../../theme';
import { HighlightButton } from '../HighlightButton';
import { CONTENT_HEIGHT } from '../layout';
import type { DateTimePickerState } from '../useDateTimePicker';
import { Header } from './Header';

type MonthPickerProps = {
  picker: DateTimePickerState;
  currentLocale: string;
  chosenDate: Date;
  onPressYear: () => void;
  onSelectMonth: (month: number) => void;
};

export function MonthPicker({ picker, currentLocale, chosenDate, onPressYear, onSelectMonth }: MonthPickerProps) {
  const { isEnabledToSelectMonth, isEnabledToSelectYear } = picker;
  const year = picker.activeDate.getFullYear();
  const chosenMonth = chosenDate.getFullYear() === year ? chosenDate.getMonth() : undefined;

  return (
    <>
      <Header
        title={`${year}`}
        onPressTitle={onPressYear}
        previous={{ label: `${year - 1}`, isEnabled: isEnabledToSelectYear(year - 1), onPress: picker.setPreviousYear }}
        next={{ label: `${year + 1}`, isEnabled: isEnabledToSelectYear(year + 1), onPress: picker.setNextYear }}
      />
      <View style={styles.grid}>
        {getMonthsShort(currentLocale).map((name, month) => (
          <Month
            key={name}
            name={name}
            isChosen={month === chosenMonth && isEnabledToSelectMonth(month)}
            isEnabled={isEnabledToSelectMonth(month)}
            onPress={() => onSelectMonth(month)}
          />
        ))}
      </View>
    </>
  );
}

type MonthProps = { name: string; isChosen: boolean; isEnabled: boolean; onPress: () => void };

function Month({ name, isChosen, isEnabled, onPress }: MonthProps) {
  const { colors } = useTheme();
  const color = (isPressed: boolean) => {
    if (isChosen) return 'white';
    if (isPressed) return 'main';
    return isEnabled ? 'text' : 'disabled';
  };

  return (
    <HighlightButton
      aria-selected={isChosen}
      aria-pressed={isChosen}
      disabled={!isEnabled}
      style={[styles.month, isChosen && { backgroundColor: colors.main }]}
      onPress={onPress}
    >
      {(isPressed) => (
        <BCText allowFontScaling={false} color={color(isPressed)} p={3} textStyle={isChosen ? 'caption2' : 'body0'} style={styles.name}>
          {name}
        </BCText>
      )}
    </HighlightButton>
  );
}

const styles = StyleSheet.create({
  grid: { height: CONTENT_HEIGHT, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'flex-start', padding: 16 },
  month: { flexGrow: 1, flexBasis: '27%', margin: 8, borderRadius: 4 },
  name: { fontSize: 18, lineHeight: 24, textAlign: 'center' },
});
