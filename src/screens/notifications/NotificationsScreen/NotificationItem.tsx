import { BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ParsedText } from '../../../components/ParsedText';
import { useFromNow } from '../../../hooks/useFromNow';
import type { NotificationRecord } from '../../../services/notifications';
import { dayjs } from '../../../utils/date';
import { fieldOf } from '../../../utils/notifications/parsers';
import { textOf } from '../../../utils/notifications/textAndTime';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';
import { iconOf } from './icons';

type NotificationItemProps = { data: NotificationRecord; handleClickNotification: (notification: NotificationRecord) => void };

export function NotificationItem({ data: notification, handleClickNotification }: NotificationItemProps) {
  const fromNow = useFromNow();
  const { data, read_at, utc_created_at } = notification;
  return (
    <View
      style={{ backgroundColor: read_at ? themeColors.white : themeColors.greenMessageNotRead }}
      {...setTestId('notification-item', false)}
    >
      <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => handleClickNotification(notification)}>
        <View style={styles.icon}>
          <Icon name={iconOf(fieldOf(data, 'css_class'))} size={20} color={themeColors.white} />
        </View>
        <View style={styles.text}>
          <ParsedText textStyle="body1" color={themeColors.text} linkColor={themeColors.main}>
            {textOf(notification)}
          </ParsedText>
          <BCText textStyle="body2" color={themeColors.midGrey}>
            {fromNow(utc_created_at ? dayjs.utc(utc_created_at) : dayjs())}
          </BCText>
        </View>
        <Icon name="angle-right" size={13} color={themeColors.midGrey} />
      </TouchableOpacity>
      <BCDivider m="0" />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 20, paddingHorizontal: 16 },
  icon: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center', borderRadius: 4, backgroundColor: themeColors.main },
  text: { flex: 1, marginLeft: 25, marginRight: 8 },
});
