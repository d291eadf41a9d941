import type { FastifyInstance } from 'fastify';
import type { Frequency, NotificationSettingType, ProjectTypeSetting, SettingItem } from '../../../src/services/notificationSettings';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { everyDay } from './schedule';

const clock = (hour: number) => `${hour % 12 || 12}:00 ${hour < 12 ? 'AM' : 'PM'}`;

type Seed = Partial<SettingItem> & Pick<SettingItem, 'notification_type' | 'title' | 'helpText'>;

const item = (notification_type_id: number, notification_category_key: string, seed: Seed): SettingItem => ({
  notification_type_id,
  notification_category_key,
  input_type: 'checkbox',
  titleModal: seed.title,
  in_app: true,
  email: true,
  mobile: true,
  sms: null,
  has_sms_option: false,
  ...seed,
});

const frequencies: Record<Frequency, { title: string; startAt?: string; endAt?: string }> = {
  immediately: { title: 'Immediately' },
  everyHour: { title: 'Every hour' },
  every3Hours: { title: 'Every 3 hours', startAt: clock(8) },
  twiceADay: { title: 'Twice a day', startAt: clock(8), endAt: clock(17) },
  onceADay: { title: 'Once a day', startAt: clock(18) },
};

const projectType = (key: string, mobile: ProjectTypeSetting['mobile'] = true): ProjectTypeSetting => ({
  key,
  in_app: true,
  email: true,
  mobile,
});

/** One setting for each type of control, and for each way in which a channel can be missing. */
const initialItems = (): SettingItem[] => [
  item(1, 'offers', {
    notification_type: 'new_marketplace_offer',
    title: 'New Marketplace Offers',
    helpText: 'Receive a notification when a new customer in your area is looking for a cleaner.',
    sms: false,
    has_sms_option: true,
  }),
  item(2, 'offers', {
    notification_type: 'instant_bid_sent',
    title: 'Instant Bids sent',
    helpText: 'Receive a notification each time we send an Instant Bid for you.',
    email: null,
  }),
  item(3, 'offers', {
    notification_type: 'lost_bid',
    title: 'Lost bids',
    helpText: 'Receive a notification when a customer chooses another cleaner.',
    mobile: '-',
  }),
  item(4, 'projects_summary', {
    input_type: 'inputAndCheckbox',
    notification_type: 'daily_email_summary',
    title: 'Daily summary of your projects at',
    helpText: "Plan ahead! Receive a list of the next day's projects every day.",
    input_options: [18, 19, 20, 21].map((hour) => ({ value: hour, text: clock(hour) })),
    key_to_change: 'daily_summary_time',
    daily_summary_time: 20,
    in_app: null,
    mobile: null,
  }),
  item(5, 'projects_summary', {
    input_type: 'inputAndCheckbox',
    notification_type: 'project_not_started_reminder',
    title: 'Remind me to start a project',
    textBelowSelection: 'before its start time',
    helpText: 'Be on time! Receive a reminder shortly before a project starts.',
    input_options: [0, 15, 30, 60].map((minutes) => ({ value: minutes, text: minutes === 0 ? 'At once' : `${minutes} minutes` })),
    key_to_change: 'reminder_minutes_since_project_started',
    reminder_minutes_since_project_started: 30,
  }),
  item(6, 'customers', {
    input_type: 'checkboxAndBigRadioButton',
    notification_type: 'chat_message',
    title: 'Messages from customers',
    helpText: 'Receive notifications whenever you have new messages.',
    titleRadioButton: 'Play a sound for new chat messages',
    radioButtonValue: true,
  }),
  item(7, 'customers', {
    input_type: 'projectTypes',
    notification_type: 'project_accepted',
    title: 'Projects assigned to you',
    helpText: 'Receive a notification when a customer assigns a project directly to you.',
    projectTypes: [projectType('cleaning'), projectType('maintenance'), projectType('inspection', null), projectType('checkout')],
    notificationQuestion: Object.fromEntries(
      Object.entries(frequencies).map(([name, option]) => [name, { ...option, currentActive: name === 'immediately' }]),
    ),
  }),
  item(8, 'customers', {
    notification_type: 'new_customer',
    title: 'New customers',
    helpText: 'Receive a notification when a customer accepts your bid or your invitation.',
  }),
  item(21, 'user_feedback', {
    notification_type: 'survey',
    title: 'Participate in surveys to share my comments and ideas with Zelmo',
    helpText: 'Receive short surveys about the app.',
    mobile: null,
  }),
];

export const createNotificationSettings = () => ({ notificationSettings: initialItems(), notificationSchedule: everyDay });

/** Filters for the settings of each screen. Every screen includes the user feedback. */
const categories: Readonly<Record<NotificationSettingType, (item: SettingItem) => boolean>> = {
  teammatesAndBids: () => true,
  projects: ({ notification_category_key: key }) => key !== 'offers',
  messages: ({ notification_type, notification_category_key: key }) => notification_type === 'chat_message' || key === 'user_feedback',
  user_feedback: ({ notification_category_key: key }) => key === 'user_feedback',
};

const isAnyOn = ({ in_app, email, mobile, sms }: SettingItem) => [in_app, email, mobile, sms].includes(true);

export function notificationSettings(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get<{ Querystring: { notificationSettingType: NotificationSettingType } }>('/api/3.0/new-notification-settings', (request) => ({
    data: {
      items: accountOf(sandbox.world, request).notificationSettings.filter(categories[request.query.notificationSettingType]),
      options: { hours: Array.from({ length: 24 }, (_, hour) => clock(hour)) },
    },
  }));

  fastify.post<{ Body: { notification_settings: Partial<SettingItem>[] } }>('/api/3.0/cleaner/settings/notifications', (request) => {
    const account = accountOf(sandbox.world, request);
    for (const { hour: _, isReset: __, showBgGrey: ___, elementKeyOnData: ____, type: _____, ...changed } of request.body
      .notification_settings) {
      const saved = account.notificationSettings.find(({ notification_type_id: id }) => id === changed.notification_type_id);
      // Fields that aren't sent keep their values.
      if (saved) Object.assign(saved, changed);
    }
    account.contractor.all_notifications_disabled = !account.notificationSettings.some(isAnyOn);
    return {};
  });

  fastify.post('/api/3.0/new-notifications/reset-to-system-default', (request) => {
    const account = accountOf(sandbox.world, request);
    Object.assign(account, createNotificationSettings(), { notificationSchedule: account.notificationSchedule });
    return {};
  });
}
