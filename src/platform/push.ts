import { isDevice } from 'expo-device';
import * as Notifications from 'expo-notifications';

export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

/** `payload` isn't validated: parse it before use. */
export type PushListener = (payload: unknown) => void;

/** Returns the message's data, which Android sometimes delivers as JSON text. */
const payloadOf = ({ request: { content } }: Notifications.Notification): unknown =>
  content.data ?? (content as { dataString?: string }).dataString;

function idOf(payload: unknown): string | undefined {
  try {
    return String((typeof payload === 'string' ? JSON.parse(payload) : payload).id);
  } catch {
    return undefined;
  }
}

export const push = {
  /** Emulators receive no push messages. */
  isAvailable: isDevice,
  permission: async (): Promise<PermissionStatus> => (await Notifications.getPermissionsAsync()).status,
  requestPermission: async (): Promise<PermissionStatus> => (await Notifications.requestPermissionsAsync()).status,
  /** Creates the channel that Android needs for messages. It sets how noticeable they are. */
  async prepareChannel(color: string): Promise<void> {
    await Notifications.setNotificationChannelAsync('default', {
      name: 'default',
      importance: Notifications.AndroidImportance.MAX,
      vibrationPattern: [0, 250, 250, 250],
      lightColor: color,
    });
  },
  async token(projectId?: string): Promise<string> {
    return (await Notifications.getExpoPushTokenAsync({ projectId })).data;
  },
  /** While the app is open, a message plays its sound but shows no banner. */
  presentQuietly: () =>
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: false,
        // Android also shows a banner for everything in this list.
        shouldShowList: false,
        shouldPlaySound: true,
        shouldSetBadge: false,
        priority: Notifications.AndroidNotificationPriority.MAX,
      }),
    }),
  /** Removes a message from the notification drawer. `id` is part of the message's data, because Android uses its own identifiers. */
  async dismiss(id: string): Promise<void> {
    const presented = await Notifications.getPresentedNotificationsAsync().catch(() => []);
    for (const notification of presented) {
      if (idOf(payloadOf(notification)) === id)
        await Notifications.dismissNotificationAsync(notification.request.identifier).catch(() => {});
    }
  },
  dismissAll: (): Promise<void> => Notifications.dismissAllNotificationsAsync(),
  onReceived(listener: PushListener): () => void {
    const subscription = Notifications.addNotificationReceivedListener((notification) => listener(payloadOf(notification)));
    return () => subscription.remove();
  },
  /** Reports taps on messages, but not on their buttons. Includes the tap that launched the app. */
  onTapped(listener: PushListener): () => void {
    const tell = ({ actionIdentifier, notification }: Notifications.NotificationResponse) => {
      // Android recreates the screens when the text size changes. The last tap must not be handled again then.
      Notifications.clearLastNotificationResponse();
      if (actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER) listener(payloadOf(notification));
    };
    const launch = Notifications.getLastNotificationResponse();
    if (launch) tell(launch);
    const subscription = Notifications.addNotificationResponseReceivedListener(tell);
    return () => subscription.remove();
  },
};
