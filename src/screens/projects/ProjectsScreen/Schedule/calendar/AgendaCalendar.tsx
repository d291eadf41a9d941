import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentLocale } from '../../../../../hooks/useCurrentLocale';
import { useNow } from '../../../../../hooks/useNow';
import { useAppSelector } from '../../../../../reducers/store';
import type { CalendarDays } from '../../../../../services/projectCalendar';
import { calendarNames } from '../../../../../utils/date';
import { themeColors } from '../../../../../utils/themeColors';
import { startOfWeek, today } from '../days';
import { AgendaKnob } from './AgendaKnob';
import { MonthList } from './MonthList';
import { Week } from './Week';

type AgendaCalendarProps = {
  items: CalendarDays;
  selectedDay: string;
  onPressDay: (day: string) => void;
  onShowMonth: (month: string) => void;
};

export const FOLDED_HEIGHT = 105;

/** Week of the selected day, above the agenda. Unfolded, the calendar shows all months and covers the agenda. */
export function AgendaCalendar({ items, selectedDay, onPressDay, onShowMonth }: AgendaCalendarProps) {
  const locale = useCurrentLocale();
  const firstDayOfWeek = useAppSelector(({ contractor }) => (Number(contractor.firstDayOfWeek) === 1 ? 1 : 0));
  const [isUnfolded, setIsUnfolded] = useState(false);
  const { dayNamesShort } = calendarNames(locale);
  const days = { items, selectedDay, todaysDate: today(useNow()) };

  const pressDay = (day: string) => {
    setIsUnfolded(false);
    onPressDay(day);
  };

  return (
    <View style={[styles.calendar, isUnfolded && styles.unfolded]}>
      <View style={styles.weekdays}>
        {[...dayNamesShort.slice(firstDayOfWeek), ...dayNamesShort.slice(0, firstDayOfWeek)].map((name) => (
          <BCText key={name} allowFontScaling={false} textStyle="smallText" textAlign="center" color="gray" style={styles.weekday}>
            {name}
          </BCText>
        ))}
      </View>
      {isUnfolded ? (
        <MonthList {...days} firstDayOfWeek={firstDayOfWeek} onPressDay={pressDay} onShowMonth={onShowMonth} />
      ) : (
        <Week {...days} firstDay={startOfWeek(selectedDay, firstDayOfWeek)} onPressDay={pressDay} />
      )}
      <AgendaKnob isUnfolded={isUnfolded} onPress={() => setIsUnfolded(!isUnfolded)} />
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { position: 'absolute', top: 0, left: 0, right: 0, height: FOLDED_HEIGHT, backgroundColor: themeColors.white },
  unfolded: { height: '100%' },
  weekdays: { flexDirection: 'row', height: 31, alignItems: 'center', paddingHorizontal: 8 },
  weekday: { flex: 1 },
});
