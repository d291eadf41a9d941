/*
 * Shows the time spent on a job as one row, with the text exactly as it was passed in.
 */
import { useT } from '../../../../hooks/useT';
import { BoxElementList, ElementIcon, LabelAndValue, Line } from './frame';

export type ElementTotalTimeSpentProps = { timeSpent?: string | null };

export function ElementTotalTimeSpent({ timeSpent }: ElementTotalTimeSpentProps) {
  const t = useT();
  // Null, undefined and an empty string hide the frame too.
  if (!timeSpent) return null;
  return (
    <BoxElementList padding={10}>
      <Line
        icon={<ElementIcon name="business-time" />}
        text={<LabelAndValue label={t('totalEarnedModal.totalTimeSpent')}>{timeSpent}</LabelAndValue>}
      />
    </BoxElementList>
  );
}
