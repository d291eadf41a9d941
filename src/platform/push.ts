import { isDevice } from 'expo-device';
import * as Notifications from 'expo-notifications';

export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

/** What a push message carries, as it came: parse it before use. */
export type PushListener = (payload: unknown) => void;

/** The message's own data, which Android sometimes hands on as JSON text. */
const payloadOf = ({ request: { content } }: Notifications.Notification): unknown =>
  content.data ?? (content as { dataString?: string }).dataString;

function idOf(payload: unknown): string | undefined {
  try {
    return String((typeof payload === 'string' ? JSON.parse(payload) : payload).id);
  } catch {
    return undefined;
  }
}

/** Push messages of the phone's system. */
export const push = {
  /** An emulator gets none. */
  isAvailable: isDevice,
  permission: async (): Promise<PermissionStatus> => (await Notifications.getPermissionsAsync()).status,
  requestPermission: async (): Promise<PermissionStatus> => (await Notifications.requestPermissionsAsync()).status,
  /** Messages reach an Android phone through a channel, which sets how loud they are. */
  async prepareChannel(color: string): Promise<void> {
    await Notifications.setNotificationChannelAsync('default', {
      name: 'default',
      importance: Notifications.AndroidImportance.MAX,
      vibrationPattern: [0, 250, 250, 250],
      lightColor: color,
    });
  },
  /** The address of this phone for messages of the project. */
  async token(projectId?: string): Promise<string> {
    return (await Notifications.getExpoPushTokenAsync({ projectId })).data;
  },
  /** While the app is open a message makes its sound, but no alert. */
  presentQuietly: () =>
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: false,
        // Android shows what goes into the tray as an alert, too.
        shouldShowList: false,
        shouldPlaySound: true,
        shouldSetBadge: false,
        priority: Notifications.AndroidNotificationPriority.MAX,
      }),
    }),
  /** Takes a message out of the phone's tray, which knows it by an identifier of its own: `id` stands in what the message carries. */
  async dismiss(id: string): Promise<void> {
    const presented = await Notifications.getPresentedNotificationsAsync().catch(() => []);
    for (const notification of presented) {
      if (idOf(payloadOf(notification)) === id)
        await Notifications.dismissNotificationAsync(notification.request.identifier).catch(() => {});
    }
  },
  /** Empties the tray of the app's messages. */
  dismissAll: (): Promise<void> => Notifications.dismissAllNotificationsAsync(),
  onReceived(listener: PushListener): () => void {
    const subscription = Notifications.addNotificationReceivedListener((notification) => listener(payloadOf(notification)));
    return () => subscription.remove();
  },
  /** Tells of taps on the messages themselves, not on their buttons; also of the tap that launched the app. */
  onTapped(listener: PushListener): () => void {
    const tell = ({ actionIdentifier, notification }: Notifications.NotificationResponse) => {
      // Android builds an open app's screens anew when the text size changes: the last tap isn't to lead away once more.
      Notifications.clearLastNotificationResponse();
      if (actionIdentifier === Notifications.DEFAULT_ACTION_IDENTIFIER) listener(payloadOf(notification));
    };
    const launch = Notifications.getLastNotificationResponse();
    if (launch) tell(launch);
    const subscription = Notifications.addNotificationResponseReceivedListener(tell);
    return () => subscription.remove();
  },
};
