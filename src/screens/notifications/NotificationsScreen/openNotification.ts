import type { NotificationRecord } from '../../../services/notifications';
import { navigate } from '../../../utils/navigation';
import { fieldOf, NotificationParserFactory } from '../../../utils/notifications/parsers';
import { handleOpenLink } from '../handleOpenLink';

/** Opens the notification's screen, or offers to open its web page. */
export function openNotification(notification: NotificationRecord) {
  const link = fieldOf(notification.data, 'link');
  const parser = fieldOf(notification.data, 'notificationType') ? NotificationParserFactory.create(notification) : undefined;
  const route = parser?.getRoute();
  // Notification types without a screen have the inbox as their route.
  if (parser && route && route.screen !== 'NotificationsScreen') navigate(route, parser.getArguments());
  else if (typeof link === 'string') handleOpenLink(link);
}
