import { appEnv } from '../utils/config';
import { http } from './http';

export type Channel = 'in_app' | 'email' | 'mobile' | 'sms';

/** Null or "-" if this kind of notification doesn't use the channel. */
export type ChannelValue = boolean | null | '-';

type Channels = Partial<Record<Channel, ChannelValue>>;

export type Choice = { value: string | number; text: string };

export type ProjectTypeSetting = Channels & { key: string };

export const frequencies = ['immediately', 'everyHour', 'every3Hours', 'twiceADay', 'onceADay'] as const;
export type Frequency = (typeof frequencies)[number];
export type FrequencyOption = { title: string; currentActive: boolean; startAt?: string; endAt?: string };

/** Settings for one kind of notification. Fields that the app doesn't know are sent back, too. */
export type SettingItem = Channels & {
  notification_type_id: number;
  notification_type: string;
  notification_category_key: string;
  input_type: string;
  title?: string;
  titleModal?: string;
  helpText?: string;
  textBelowSelection?: string;
  has_sms_option?: boolean;
  input_options?: Choice[] | null;
  /** Name of the field for the chosen option's value. */
  key_to_change?: string;
  projectTypes?: ProjectTypeSetting[] | null;
  notificationQuestion?: Partial<Record<Frequency, FrequencyOption>> | null;
  titleRadioButton?: string;
  radioButtonValue?: boolean;
  /** Set by the app: the row's background and position, the chosen option, and whether a reset has chosen it. */
  showBgGrey?: boolean;
  elementKeyOnData?: number;
  hour?: Choice;
  isReset?: boolean;
} & { [field: string]: unknown };

export type SettingsDocument = { items: SettingItem[]; options?: { hours?: string[] | null } | null };

export type NotificationSettingType = 'teammatesAndBids' | 'projects' | 'messages' | 'user_feedback';

export async function fetchNotificationSettings(notificationSettingType: NotificationSettingType): Promise<SettingsDocument> {
  const { data } = await http.get<{ data: SettingsDocument }>('/api/3.0/new-notification-settings', {
    answer: 'record',
    lists: ['data.items'],
    params: { notificationSettingType },
  });
  return data.data;
}

export async function saveNotificationSettings(notification_settings: unknown[]): Promise<void> {
  await http.post('/api/3.0/cleaner/settings/notifications', { notification_settings });
}

/** Unused: the screens reset the values that they show, and save them. */
export async function resetNotificationSettings(notificationSettingType: NotificationSettingType): Promise<void> {
  await http.post('/api/3.0/new-notifications/reset-to-system-default', { params: { notificationSettingType } });
}

/** Reports a change of the settings, from fewer environments than other events. */
export function track(event: { eventName: string; properties?: unknown }) {
  if (appEnv !== 'production' && appEnv !== 'quality') return;
  http.post('/api/3.0/analytics/track', { ...event, fromApp: true }, { errorHandle: false }).catch(() => {});
}
