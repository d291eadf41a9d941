/*
 * Shows the notification schedule as a selector for its type and a pair of hour selectors for each
 * row. The schedule belongs to the parent: this form keeps only which field is being chosen and
 * which overlay is open. A press on a selector records the field and opens the one shared sheet.
 * Confirming there builds a new schedule, which goes to the parent through `change` and comes back
 * as a prop.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ParsedText } from '../../../components/ParsedText';
import { Selector } from '../../../components/Selector';
import { useT } from '../../../hooks/useT';
import type { NotificationSchedule, ScheduleType } from '../../../services/notificationSchedule';
import { themeColors } from '../../../utils/themeColors';
import { ChoiceSheet } from '../ChoiceSheet';
import { LearnMoreModal } from './LearnMoreModal';
import { type Schedule, withHour, withType } from './schedule';
import { notificationSettingsTestIds as ids } from './testIds';

/**
 * Ends of the translation keys, which differ from the server's values: `week_days` is looked up as
 * `dropdown.weekDays`.
 */
const typeLabels: Readonly<Record<ScheduleType, string>> = { every_day: 'everyDay', week_days: 'weekDays', custom: 'custom' };

/** The field that the open sheet changes. */
type Chosen = { row: number; field: 'type' | 'from' | 'to' };

/**
 * `change` receives a whole new schedule, not just the field that was edited.
 */
type ScheduleFormProps = { options: NotificationSchedule['options']; schedule: Schedule; change: (schedule: Schedule) => void };

export function ScheduleForm({ options, schedule, change }: ScheduleFormProps) {
  const t = useT();
  const text = (key: string) => t(`notificationsSettings.notificationSchedule.${key}`);
  const [chosen, setChosen] = useState<Chosen>({ row: 0, field: 'type' });
  // Kept apart from `chosen`, so closing the sheet doesn't alter which field its title, choices
  // and current value belong to.
  const [isChoosing, setIsChoosing] = useState(false);
  const [isLearning, setIsLearning] = useState(false);

  // The row matters for hours only. For the type it stays at 0 and is ignored.
  const choose = (field: Chosen['field'], row = 0) => {
    setChosen({ row, field });
    setIsChoosing(true);
  };
  const confirm = (value: string | number | undefined) => {
    const { row, field } = chosen;
    // Confirming without a selection leaves the schedule as it is.
    if (value === undefined) return;
    // Reads the field recorded by `choose`. Hours are turned into strings, because the sheet may
    // return numbers while `textOf` compares strings strictly.
    change(field === 'type' ? withType(schedule, value as ScheduleType, options) : withHour(schedule, row, field, String(value)));
  };

  const isCustom = schedule.type === 'custom';
  // A custom schedule has one row for each entry in `days`. The other types carry `from` and `to`
  // themselves, so the schedule serves as its own single row.
  const rows = isCustom ? schedule.days : [schedule];
  // For the `to` field of row 2 this is `rows[2].to`. If there is no such row, it is undefined
  // instead of an error.
  const current = chosen.field === 'type' ? schedule.type : rows[chosen.row]?.[chosen.field];
  // Looks up the display text of an hour. An hour that the server doesn't offer gives undefined,
  // so its selector gets no text.
  const textOf = (hour: string) => options.hours.find(({ value }) => value === hour)?.text;

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <View style={styles.part}>
        <ParsedText linkColor={themeColors.main} customLinkPress={{ link: () => setIsLearning(true) }}>
          {text('text')}
        </ParsedText>
        <Selector
          title={text('allowNotifications')}
          text={typeLabels[schedule.type] && text(`dropdown.${typeLabels[schedule.type]}`)}
          onPress={() => choose('type')}
          testId={ids.NS_ALLOW_NOTIFICATIONS_SELECTOR}
        />
      </View>
      {rows.map(({ from, to }, row) => {
        // Days are matched by position, so `schedule.days` must be in the same order as
        // `options.days_of_week`. The single row of other types has no day and therefore no
        // heading.
        const day = isCustom ? options.days_of_week[row] : undefined;
        return (
          <View key={day?.value ?? 'all'} style={[styles.part, row % 2 === 1 && styles.grey]}>
            {day && <BCText textStyle="title4">{day.text}</BCText>}
            <View style={styles.window}>
              <View style={styles.bound}>
                <Selector
                  title={t('fromFollowedByTimeWithColonCleaner')}
                  text={textOf(from)}
                  onPress={() => choose('from', row)}
                  testId={`${ids.NS_FROM_SELECTOR}${row}`}
                />
              </View>
              <View style={styles.bound}>
                <Selector
                  title={t('toFollowedByTimeWithColonCleaner')}
                  text={textOf(to)}
                  onPress={() => choose('to', row)}
                  testId={`${ids.NS_TO_SELECTOR}${row}`}
                />
              </View>
            </View>
          </View>
        );
      })}
      {schedule.type === 'week_days' && (
        <View style={styles.part}>
          <BCText>{text('allowNotificationsWeekdaysOnlyExplanation')}</BCText>
        </View>
      )}
      <ChoiceSheet
        isVisible={isChoosing}
        close={() => setIsChoosing(false)}
        title={t('chooseOption')}
        choices={chosen.field === 'type' ? options.types : options.hours}
        current={current}
        onConfirm={confirm}
        testIds={{ sheet: ids.NS_MODAL, ok: ids.NS_OK_MODAL, choice: ids.NS_CHECKBOX_ITEM_MODAL }}
      />
      <LearnMoreModal show={isLearning} close={() => setIsLearning(false)} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: themeColors.white },
  page: { paddingVertical: 8 },
  part: { gap: 16, paddingHorizontal: 16, paddingVertical: 12 },
  grey: { backgroundColor: themeColors.lightGrey },
  window: { flexDirection: 'row', gap: 16 },
  bound: { flex: 1 },
});
