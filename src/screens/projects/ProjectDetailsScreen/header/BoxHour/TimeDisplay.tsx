import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { PulsatingItem } from '../../../../../components/PulsatingItem';
import { useT } from '../../../../../hooks/useT';
import { cleanDateFormatted } from '../../../../../utils/date';
import { capitalize } from '../../../../../utils/wording';

export type TimeAndDate = { time?: string | null; date?: string | null };

export type TimeDisplayProps = TimeAndDate & {
  label: string;
  inProgress?: boolean;
  /** Time that the customer requested, shown once the job has started. */
  requested?: TimeAndDate & { label: string };
};

/** Start or end of the job. */
export function TimeDisplay({ label, time, date, inProgress = false, requested }: TimeDisplayProps) {
  const t = useT();
  return (
    <View style={styles.half}>
      <BCText textStyle="caption">{label}</BCText>
      {inProgress ? (
        <View style={styles.row}>
          <PulsatingItem />
          <BCText textStyle="title2" style={styles.shrinking}>
            {t('projectDetailsScreen.inProgress')}
          </BCText>
        </View>
      ) : (
        <BCText textStyle="title2" textAlign="center">
          {time}
        </BCText>
      )}
      <BCText textStyle="caption" textAlign="center">
        {capitalize(date)}
      </BCText>
      {requested?.time && (
        <>
          <BCText textStyle="caption" textAlign="center" mt="2">
            {requested.label}
          </BCText>
          <BCText textStyle="caption" textAlign="center">
            {requested.time}, {cleanDateFormatted(requested.date ?? '')}
          </BCText>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'center', paddingHorizontal: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  shrinking: { flexShrink: 1 },
});
