/*
 * Wraps the output of a render function in a touchable row. The record is turned into plain values
 * for that function: text, read state, time and date. A press takes one of two ways, depending on
 * whether the data names a notification type.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { useFormatDate } from '../../../hooks/useFormatDate';
import { useT } from '../../../hooks/useT';
import type { NotificationRecord } from '../../../services/notifications';
import { navigate } from '../../../utils/navigation';
import { fieldOf, NotificationParserFactory } from '../../../utils/notifications/parsers';
import { sentTimeOf, textOf } from '../../../utils/notifications/textAndTime';
import { handleOpenLink } from '../handleOpenLink';

type NotificationItemOldWayProps = {
  notification: NotificationRecord;
  /**
   * Replaces the format of the date only. The time keeps the localized `LT` format.
   */
  customDateFormat?: string;
  children: (text: string, isRead: boolean, time: string, date: string) => ReactNode;
};

/**
 * A notification rendered by `children`. A press opens its screen, but doesn't mark it as read. No screen uses this component: the inbox
 * shows `NotificationItem`.
 */
export function NotificationItemOldWay({ notification, customDateFormat, children }: NotificationItemOldWayProps) {
  const t = useT();
  const formatDate = useFormatDate();
  const sentAt = sentTimeOf(notification);
  const link = fieldOf(notification.data, 'link');

  const press = () => {
    // A type takes precedence over a link: the parser then supplies both the route and its
    // arguments. With neither a type nor a string link, a press does nothing.
    if (fieldOf(notification.data, 'notificationType')) {
      const parser = NotificationParserFactory.create(notification);
      navigate(parser.getRoute(), parser.getArguments());
    } else if (typeof link === 'string') handleOpenLink(link);
  };

  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={press}>
      {children(
        textOf(notification),
        Boolean(notification.read_at),
        formatDate(sentAt, 'LT'),
        formatDate(sentAt, customDateFormat ?? t('dateFormats.shortWithWeekday')),
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 4 } });
