/*
 * Holds each cleaner's notification settings and serves them to the settings screens.
 * `initialItems` is both the starting state of an account and the source of all texts: saved items
 * keep the cleaner's choices, and `translated` puts fresh texts over them on each GET. Saving
 * merges changes into the items on the account, then works out again whether all notifications are
 * off.
 */
import type { FastifyInstance } from 'fastify';
import type {
  Frequency,
  FrequencyOption,
  NotificationSettingType,
  ProjectTypeSetting,
  SettingItem,
} from '../../../src/services/notificationSettings';
import { text } from '../../language';
import type { Sandbox } from '../../sandbox';
import { accountOf } from '../../session';
import { clock, everyDay } from './schedule';

/**
 * `words('lostBids')` looks up `notificationsSettings.lostBids`.
 */
const words = (key: string) => text(`notificationsSettings.${key}`, { time: '…' });

/** `key` is that of the title in the app's texts. */
const item = (
  notification_type_id: number,
  notification_category_key: string,
  key: string,
  seed: Partial<SettingItem> & Pick<SettingItem, 'notification_type'>,
): SettingItem => ({
  notification_type_id,
  notification_category_key,
  input_type: 'checkbox',
  title: words(key),
  titleModal: words(key),
  helpText: seed.helpText ?? words(`${key}Tooltip`),
  in_app: true,
  email: true,
  mobile: true,
  sms: null,
  has_sms_option: false,
  ...seed,
});

type Frequencies = Partial<Record<Frequency, Partial<FrequencyOption>>>;

/**
 * Hours are kept here in plain 24-hour form, and `inWords` formats them. Exactly one option starts
 * out active.
 */
const frequencies: Frequencies = {
  immediately: { currentActive: true },
  everyHour: {},
  every3Hours: { startAt: '8:00' },
  twiceADay: { startAt: '8:00', endAt: '17:00' },
  onceADay: { startAt: '18:00' },
};

/**
 * Rebuilds the title of each option from its name and makes a missing `currentActive` an explicit
 * false. Options without hours keep them undefined: `twiceADay` gets both a start and an end,
 * `onceADay` only a start, `immediately` neither.
 */
const inWords = (options: Frequencies): SettingItem['notificationQuestion'] =>
  Object.fromEntries(
    Object.entries(options).map(([name, { currentActive = false, startAt, endAt }]) => [
      name,
      {
        title: words(`digestNotifications.${name}`),
        currentActive,
        startAt: startAt && clock(startAt),
        endAt: endAt && clock(endAt),
      },
    ]),
  );

/**
 * Pass null as `mobile` for a project type without that channel, as for `inspection` below.
 */
const projectType = (key: string, mobile: ProjectTypeSetting['mobile'] = true): ProjectTypeSetting => ({
  key,
  in_app: true,
  email: true,
  mobile,
});

/** One setting for each type of control, and for each way in which a channel can be missing. */
const initialItems = (): SettingItem[] => [
  item(1, 'offers', 'newOffersReceived', { notification_type: 'new_marketplace_offer', sms: false, has_sms_option: true }),
  item(2, 'offers', 'instantBidsSent', { notification_type: 'instant_bid_sent', email: null }),
  item(3, 'offers', 'lostBids', { notification_type: 'lost_bid', mobile: '-' }),
  item(4, 'projects_summary', 'dailySummaryAboutProjects', {
    input_type: 'inputAndCheckbox',
    notification_type: 'daily_email_summary',
    input_options: [18, 19, 20, 21].map((hour) => ({ value: hour, text: clock(`${hour}:00`) })),
    key_to_change: 'daily_summary_time',
    daily_summary_time: 20,
    in_app: null,
    mobile: null,
  }),
  item(5, 'projects_summary', 'remindersToStartProjects', {
    input_type: 'inputAndCheckbox',
    notification_type: 'project_not_started_reminder',
    textBelowSelection: words('remindersToStartProjectsPart2'),
    input_options: [0, 15, 30, 60].map((count) => ({ value: count, text: `${count} ${text('minute', { count })}` })),
    key_to_change: 'reminder_minutes_since_project_started',
    reminder_minutes_since_project_started: 30,
  }),
  item(6, 'customers', 'messagesFromChatContacts', {
    input_type: 'checkboxAndBigRadioButton',
    notification_type: 'chat_message',
    titleRadioButton: words('toggleChatSoundNotifications'),
    radioButtonValue: true,
  }),
  item(7, 'customers', 'newProjectsAssigned', {
    input_type: 'projectTypes',
    notification_type: 'project_accepted',
    projectTypes: [projectType('cleaning'), projectType('maintenance'), projectType('inspection', null), projectType('checkout')],
    notificationQuestion: inWords(frequencies),
  }),
  item(8, 'customers', 'newCustomersThroughMarketplace', { notification_type: 'new_customer' }),
  item(21, 'user_feedback', 'userFeedback.description', {
    notification_type: 'survey',
    helpText: words('userFeedback.tooltip'),
    mobile: null,
  }),
];

/** Returns a saved setting with its texts in the cleaner's language. */
function translated(saved: SettingItem): SettingItem {
  // Builds the whole list anew, because its texts are looked up at the time of the call.
  const now = initialItems().find(({ notification_type: type }) => type === saved.notification_type);
  // A setting whose type isn't in the list has no source for new texts and goes out as it was
  // saved.
  if (!now) return saved;
  const { title, titleModal, helpText, textBelowSelection, titleRadioButton, input_options } = now;
  const notificationQuestion = saved.notificationQuestion && inWords(saved.notificationQuestion);
  // The fresh texts come after `...saved` and win. Channels and chosen values, such as
  // `daily_summary_time`, aren't in that list and stay the cleaner's own.
  return { ...saved, title, titleModal, helpText, textBelowSelection, titleRadioButton, input_options, notificationQuestion };
}

/**
 * Items are new objects on every call, so saving for one account can't change those of another.
 */
export const createNotificationSettings = () => ({ notificationSettings: initialItems(), notificationSchedule: everyDay });

/** Filters for the settings of each screen. Every screen includes the user feedback. */
const categories: Readonly<Record<NotificationSettingType, (item: SettingItem) => boolean>> = {
  teammatesAndBids: () => true,
  // All but the offers, which leaves the project summary, customers and user feedback.
  projects: ({ notification_category_key: key }) => key !== 'offers',
  messages: ({ notification_type, notification_category_key: key }) => notification_type === 'chat_message' || key === 'user_feedback',
  user_feedback: ({ notification_category_key: key }) => key === 'user_feedback',
};

/**
 * Only `true` counts as on: false, null for a missing channel and '-' don't.
 */
const isAnyOn = ({ in_app, email, mobile, sms }: SettingItem) => [in_app, email, mobile, sms].includes(true);

export function notificationSettings(fastify: FastifyInstance, sandbox: Sandbox) {
  fastify.get<{ Querystring: { notificationSettingType: NotificationSettingType } }>('/api/3.0/new-notification-settings', (request) => ({
    data: {
      items: accountOf(sandbox.world, request)
        .notificationSettings.filter(categories[request.query.notificationSettingType])
        .map(translated),
      options: { hours: Array.from({ length: 24 }, (_, hour) => clock(`${hour}:00`)) },
    },
  }));

  fastify.post<{ Body: { notification_settings: Partial<SettingItem>[] } }>('/api/3.0/cleaner/settings/notifications', (request) => {
    const account = accountOf(sandbox.world, request);
    // The named fields, from `hour` to `type`, are taken out so that they aren't saved with the
    // setting.
    for (const { hour: _, isReset: __, showBgGrey: ___, elementKeyOnData: ____, type: _____, ...changed } of request.body
      .notification_settings) {
      // Items with an unknown id are skipped. The merge is shallow: a `projectTypes` or
      // `notificationQuestion` that is sent replaces the saved one as a whole, so it must be
      // complete.
      const saved = account.notificationSettings.find(({ notification_type_id: id }) => id === changed.notification_type_id);
      // Fields that aren't sent keep their values.
      if (saved) Object.assign(saved, changed);
    }
    // Looks at all settings of the account, not just those sent, and must therefore come after the
    // loop. One channel left on in any setting is enough to make this false.
    account.contractor.all_notifications_disabled = !account.notificationSettings.some(isAnyOn);
    return {};
  });

  fastify.post('/api/3.0/new-notifications/reset-to-system-default', (request) => {
    const account = accountOf(sandbox.world, request);
    // `createNotificationSettings` also brings a default schedule. The last argument puts the
    // account's own one back, since later sources win and its value is read before anything is
    // assigned. The schedule has its own reset route.
    Object.assign(account, createNotificationSettings(), { notificationSchedule: account.notificationSchedule });
    return {};
  });
}
