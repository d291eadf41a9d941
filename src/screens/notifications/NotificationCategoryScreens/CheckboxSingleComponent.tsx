import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../../hooks/useT';
import type { Channel, SettingItem } from '../../../services/notificationSettings';
import { setTestId } from '../../../utils/testIds';
import { generalBaseScreenTestIds as ids } from '../testIds';
import { ChannelBox } from './ChannelBox';
import type { UpdateValue } from './settings';

export const labels = {
  in_app: 'notificationsSettings.columns.inApp',
  email: 'notificationsSettings.columns.email',
  mobile: 'push',
  sms: 'sms',
} satisfies Record<Channel, string>;

type CheckboxSingleComponentProps = { data: SettingItem; handleUpdateValue: UpdateValue; testId?: string };

/** The checkboxes of a notification type, aligned with the columns of `HeaderTitles`. */
export function CheckboxSingleComponent({ data, handleUpdateValue, testId }: CheckboxSingleComponentProps) {
  const t = useT();
  const hasSms = Boolean(data.has_sms_option) || typeof data.sms === 'boolean';

  const cell = (channel: Channel) => {
    const value = data[channel];
    return (
      <View style={styles.cell}>
        <ChannelBox
          value={value}
          change={(changed) => handleUpdateValue(data.elementKeyOnData ?? 0, channel, changed)}
          testId={`${ids.NOTIFICATION_SINGLE_CHECKBOX_PREFIX}-${data.notification_type}-${channel}-${value === true ? 'checked' : 'unchecked'}`}
        />
        <BCText textStyle="smallText">{t(labels[channel])}</BCText>
      </View>
    );
  };

  return (
    <View style={styles.row} {...setTestId(testId, false)}>
      <View style={styles.column}>{cell('in_app')}</View>
      <View style={styles.column}>{cell('email')}</View>
      <View style={styles.column}>
        {cell('mobile')}
        {hasSms && cell('sms')}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginHorizontal: -16 },
  column: { flex: 1, gap: 20 },
  cell: { alignItems: 'center', gap: 4 },
});
