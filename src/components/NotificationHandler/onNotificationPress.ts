import { markNotificationsAsRead, trackNotificationOnMixPanel } from '../../actions/notifications';
import type { AppThunk } from '../../reducers/store';
import { redirectToLink } from '../../services/magicLinks';
import type { NotificationRecord } from '../../services/notifications';
import { navigate } from '../../utils/navigation';
import { linkedPage } from '../../utils/notifications/linkedPage';
import { fieldOf, NotificationParserFactory } from '../../utils/notifications/parsers';

/** Opens the screen or web page that a notification is about. */
export const onNotificationPress =
  (notification: NotificationRecord): AppThunk =>
  async (dispatch) => {
    const { id, data, read_at } = notification;
    const link = typeof data?.link === 'string' ? data.link : '';

    if (fieldOf(data, 'notificationType')) {
      const parser = NotificationParserFactory.create(notification);
      const route = parser.getRoute();
      // Notifications without their own screen open the inbox, unless they contain a link.
      if (link && route.screen === 'NotificationsScreen') return openLink(link);
      navigate(route, parser.getArguments());
    } else if (link) await openLink(link);
    else if (!read_at) await dispatch(markNotificationsAsRead([id]));
    trackNotificationOnMixPanel(notification);
  };

async function openLink(link: string) {
  const page = linkedPage(link);
  if (page) await ('address' in page ? redirectToLink(page.address, true) : redirectToLink(page.path));
}
