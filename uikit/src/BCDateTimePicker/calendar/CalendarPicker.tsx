import { StyleSheet, View } from 'react-native';
import { BCText } from '../../BCText';
import { getMonthsLong } from '../../date';
import { startOfDay } from '../days';
import { CONTENT_HEIGHT } from '../layout';
import type { DateTimePickerState } from '../useDateTimePicker';
import { CalendarDay } from './CalendarDay';
import { generateCalendarMatrix } from './calendarMatrix';
import { Header } from './Header';

type CalendarPickerProps = {
  picker: DateTimePickerState;
  currentLocale: string;
  /** The chosen day, which may be in another month than the visible one. */
  chosenDate: Date;
  onPressDay: (day: Date) => void;
  onPressMonth: () => void;
};

export function CalendarPicker({ picker, currentLocale, chosenDate, onPressDay, onPressMonth }: CalendarPickerProps) {
  const { activeDate, isEnabledToSelectDate, isEnabledToSelectMonth } = picker;
  const month = activeDate.getMonth();
  const monthNames = getMonthsLong(currentLocale);
  const chosenDay = startOfDay(chosenDate).getTime();

  return (
    <>
      <Header
        title={`${monthNames[month]} ${activeDate.getFullYear()}`}
        onPressTitle={onPressMonth}
        previous={{ label: `${monthNames.at(month - 1)}`, isEnabled: isEnabledToSelectMonth(month - 1), onPress: picker.setPreviousMonth }}
        next={{ label: `${monthNames[(month + 1) % 12]}`, isEnabled: isEnabledToSelectMonth(month + 1), onPress: picker.setNextMonth }}
      />
      <View style={styles.grid}>
        {generateCalendarMatrix(activeDate, currentLocale).map((row, rowIndex) => (
          <View key={rowIndex} style={styles.row}>
            {row.map((cell, column) => (
              <View key={column} style={styles.cell}>
                {typeof cell === 'string' && (
                  <BCText allowFontScaling={false} color="text" textStyle="caption2" style={styles.weekday}>
                    {cell}
                  </BCText>
                )}
                {cell instanceof Date && (
                  <CalendarDay
                    day={cell.getDate()}
                    isChosen={cell.getTime() === chosenDay}
                    isEnabled={isEnabledToSelectDate(cell)}
                    onPress={() => onPressDay(cell)}
                  />
                )}
              </View>
            ))}
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { height: CONTENT_HEIGHT },
  row: { flexDirection: 'row', alignItems: 'center', marginVertical: 8, paddingHorizontal: 16 },
  cell: { flex: 1 },
  weekday: { lineHeight: 17, textAlign: 'center' },
});
