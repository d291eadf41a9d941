import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../../../components/DashedLine';
import { themeColors } from '../../../../../utils/themeColors';
import { CalendarDay, type CalendarDayProps } from './CalendarDay';

type CustomAgendaDayProps = Omit<CalendarDayProps, 'day' | 'isMarked'> & {
  date: { dateString: string };
  /** By day, like `offerAvailabilityByDate`. */
  dots: Readonly<Record<string, unknown>>;
  offerAvailabilityByDate: Readonly<Record<string, boolean>>;
};

/** Day of the calendar, underlined if offers are available. No screen uses it: the calendar shows `CalendarDay`. */
export const CustomAgendaDay = ({ date: { dateString }, dots, offerAvailabilityByDate, ...props }: CustomAgendaDayProps) => (
  <View style={styles.box}>
    <CalendarDay {...props} day={dateString} isMarked={Boolean(dots[dateString])} />
    {offerAvailabilityByDate[dateString] && (
      <DashedLine dashLength={4} dashGap={2} dashThickness={1} dashColor={themeColors.line} staticLineLength={20} style={styles.line} />
    )}
  </View>
);

const styles = StyleSheet.create({ box: { top: -4, height: 40, alignItems: 'center', justifyContent: 'center' }, line: { marginTop: 4 } });
