import { BCText } from '@brcv/brindlecove-shared-react';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDebounce } from '../../../../../hooks/useDebounce';
import { useFormatDate } from '../../../../../hooks/useFormatDate';
import { capitalize } from '../../../../../utils/wording';
import { addDays, addMonths, monthOf, startOfWeek } from '../days';
import { Week, type WeekProps } from './Week';

type MonthListProps = Omit<WeekProps, 'firstDay' | 'month'> & {
  firstDayOfWeek: number;
  /** Called with the visible month when the scrolling stops. */
  onShowMonth: (month: string) => void;
};

const MONTHS_EACH_WAY = 50;
const TITLE_HEIGHT = 40;
const MONTH_HEIGHT = TITLE_HEIGHT + 6 * 46;

export function MonthList({ onShowMonth, ...props }: MonthListProps) {
  const { selectedDay, todaysDate } = props;
  const months = Array.from({ length: 2 * MONTHS_EACH_WAY + 1 }, (_, i) => addMonths(monthOf(todaysDate), i - MONTHS_EACH_WAY));

  const [topMonth, setTopMonth] = useState(monthOf(selectedDay));
  const shownMonth = useDebounce(topMonth, 300);
  const reportMonth = useEffectEvent(onShowMonth);
  useEffect(() => {
    reportMonth(shownMonth);
  }, [shownMonth]);

  return (
    <FlatList
      data={months}
      keyExtractor={String}
      initialScrollIndex={Math.max(0, months.indexOf(topMonth))}
      initialNumToRender={2}
      windowSize={5}
      getItemLayout={(_, index) => ({ length: MONTH_HEIGHT, offset: MONTH_HEIGHT * index, index })}
      renderItem={({ item }) => <Month month={item} {...props} />}
      onScroll={({ nativeEvent }) => setTopMonth(months[Math.round(nativeEvent.contentOffset.y / MONTH_HEIGHT)] ?? topMonth)}
    />
  );
}

function Month({ month, firstDayOfWeek, ...props }: Omit<MonthListProps, 'onShowMonth'> & { month: string }) {
  const formatDate = useFormatDate();
  const firstWeek = startOfWeek(`${month}-01`, firstDayOfWeek);
  return (
    <View style={styles.month}>
      <BCText textStyle="headline1" textAlign="center" style={styles.title}>
        {capitalize(formatDate(`${month}-01`, 'MMMM YYYY'))}
      </BCText>
      {[0, 1, 2, 3, 4, 5].map((week) => (
        <Week key={week} {...props} month={month} firstDay={addDays(firstWeek, week * 7)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ month: { height: MONTH_HEIGHT }, title: { height: TITLE_HEIGHT, paddingTop: 10 } });
