import { markNotificationsAsRead, trackNotificationOnMixPanel } from '../../actions/notifications';
import type { AppThunk } from '../../reducers/store';
import { redirectToLink } from '../../services/magicLinks';
import type { NotificationRecord } from '../../services/notifications';
import { navigate } from '../../utils/navigation';
import { linkedPage } from '../../utils/notifications/linkedPage';
import { fieldOf, NotificationParserFactory } from '../../utils/notifications/parsers';

/** Leads to what the notification is about: a screen, or a page of the web. */
export const onNotificationPress =
  (notification: NotificationRecord): AppThunk =>
  async (dispatch) => {
    const { id, data, read_at } = notification;
    const link = typeof data?.link === 'string' ? data.link : '';

    if (fieldOf(data, 'notificationType')) {
      const parser = NotificationParserFactory.create(notification);
      const route = parser.getRoute();
      // Kinds without a screen of their own end in the inbox, unless they bring a page.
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
