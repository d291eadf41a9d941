import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet } from 'react-native';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { useNow } from '../../../../hooks/useNow';
import { useT } from '../../../../hooks/useT';
import { capitalize } from '../../../../utils/wording';
import { addDays, today } from './days';

/** Heading of a day, e.g. "Today - Mon, Jan 6 2025". */
export function AgendaDay({ day, isEmpty }: { day: string; isEmpty?: boolean }) {
  const t = useT();
  const formatDate = useFormatDate();
  const date = capitalize(formatDate(day, t('dateFormats.shortWithWeekdayAndYear')));
  const todaysDate = today(useNow());
  const word = nearDays.find(({ daysAhead }) => day === addDays(todaysDate, daysAhead))?.word;
  return (
    <BCText textStyle={isEmpty ? 'caption' : 'body1'} style={styles.heading}>
      {word ? `${capitalize(t(word))} - ${date}` : date}
    </BCText>
  );
}

const nearDays = [
  { daysAhead: 0, word: 'todayWithoutCapitalization' },
  { daysAhead: 1, word: 'tomorrowWithoutCapitalization' },
];

const styles = StyleSheet.create({ heading: { paddingHorizontal: 10, paddingVertical: 8 } });
