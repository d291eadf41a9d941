import { StyleSheet, View } from 'react-native';
import type { CalendarDays } from '../../../../../services/projectCalendar';
import { daysFrom, monthOf } from '../days';
import { CalendarDay } from './CalendarDay';

export type WeekProps = {
  firstDay: string;
  /** If set, days of other months are left out. */
  month?: string;
  items: CalendarDays;
  selectedDay: string;
  todaysDate: string;
  onPressDay: (day: string) => void;
};

export const Week = ({ firstDay, month, items, selectedDay, todaysDate, onPressDay }: WeekProps) => (
  <View style={styles.week}>
    {daysFrom(firstDay, 7).map((day) =>
      month && monthOf(day) !== month ? (
        <View key={day} style={styles.gap} />
      ) : (
        <CalendarDay
          key={day}
          day={day}
          isSelected={day === selectedDay}
          isToday={day === todaysDate}
          isMarked={Boolean(items[day]?.length)}
          onPress={onPressDay}
        />
      ),
    )}
  </View>
);

const styles = StyleSheet.create({ week: { flexDirection: 'row', paddingHorizontal: 8 }, gap: { flex: 1 } });
