import type { NotificationRecord } from '../../../services/notifications';
import { navigate } from '../../../utils/navigation';
import { fieldOf, NotificationParserFactory } from '../../../utils/notifications/parsers';
import { handleOpenLink } from '../handleOpenLink';

/** Leads to the screen that the notification is about, or offers its page of the web. */
export function openNotification(notification: NotificationRecord) {
  const link = fieldOf(notification.data, 'link');
  const parser = fieldOf(notification.data, 'notificationType') ? NotificationParserFactory.create(notification) : undefined;
  const route = parser?.getRoute();
  // Kinds without a screen of their own end here, in the inbox.
  if (parser && route && route.screen !== 'NotificationsScreen') navigate(route, parser.getArguments());
  else if (typeof link === 'string') handleOpenLink(link);
}
