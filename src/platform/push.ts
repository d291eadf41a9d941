import * as Notifications from 'expo-notifications';

export type PermissionStatus = 'granted' | 'denied' | 'undetermined';

/** What a push message carries, as it came: parse it before use. */
export type PushListener = (payload: unknown) => void;

const payloadOf = ({ request }: Notifications.Notification): unknown => request.content;

/** Push messages of the phone's system. */
export const push = {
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
  onReceived(listener: PushListener): () => void {
    const subscription = Notifications.addNotificationReceivedListener((notification) => listener(payloadOf(notification)));
    return () => subscription.remove();
  },
  /** Also tells of the tap that launched the app. */
  onTapped(listener: PushListener): () => void {
    const launch = Notifications.getLastNotificationResponse();
    if (launch) {
      Notifications.clearLastNotificationResponse();
      listener(payloadOf(launch.notification));
    }
    const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) => listener(payloadOf(notification)));
    return () => subscription.remove();
  },
};
