/*
 * Shows a short preview of the notifications held in the store, with a link to the full list. The
 * card takes no props, so it follows the store rather than the home data. Each record goes through
 * `NotificationHandler`, which supplies the texts that the row lays out.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { NotificationHandler } from '../../../../components/NotificationHandler';
import { ParsedText } from '../../../../components/ParsedText';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import type { NotificationRecord } from '../../../../services/notifications';
import { navigate } from '../../../../utils/navigation';
import { setTestId } from '../../../../utils/testIds';
import { HomeCard } from './HomeCard';
import { Rows } from './Rows';

export function NotificationsCard() {
  const t = useT();
  const notifications = useAppSelector((state) => state.notification.notifications);
  // Assumes that the store holds an array from the start, since null would throw here.
  if (notifications.length === 0) return null;

  const more = { label: t('textCollapsible.showMore'), open: () => navigate('NotificationsScreen'), testId: 'notifications-show-more' };
  // Takes the first three in store order without sorting: of five notifications, two are reachable
  // only through the link. With fewer than three, `slice` returns what there is.
  return (
    <HomeCard title={t('homeScreen.notifications')} more={more}>
      <View {...setTestId('notifications-card-content', false)}>
        <Rows items={notifications.slice(0, 3)} Row={NotificationRow} rowHeight={60} />
      </View>
    </HomeCard>
  );
}

/**
 * The row only arranges the text, date and time it is given. `flex: 1` on the text leaves the
 * right-hand column as wide as its content.
 */
const NotificationRow = ({ item }: { item: NotificationRecord }) => (
  <NotificationHandler
    notification={item}
    renderRow={({ text, date, time }) => (
      <View style={styles.row}>
        <ParsedText textStyle="body2" style={styles.text}>
          {text}
        </ParsedText>
        <View>
          <BCText textStyle="caption" textAlign="right">
            {date}
          </BCText>
          <BCText textStyle="caption" textAlign="right">
            {time}
          </BCText>
        </View>
      </View>
    )}
  />
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, text: { flex: 1 } });
