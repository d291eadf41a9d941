/*
 * Checks what is sent for resets, the reminder and tracking. `answerRequests` supplies the answers
 * and returns the list of requests, which each test compares after sending.
 */
import { answerRequests } from './answerRequests';
import { markInstantBidReminderSeen } from './instantBids';
import { resetNotificationSchedule } from './notificationSchedule';
import { resetNotificationSettings, track } from './notificationSettings';

jest.mock('../utils/config', () => ({ apiUrl: 'https://example.com', appEnv: '' }));
/**
 * The same object that `track` reads. It looks up `appEnv` at each call, so a test can switch the
 * environment without loading the module again.
 */
const config = jest.requireMock('../utils/config');

test.each<[string, () => Promise<void>, unknown]>([
  [
    '/api/3.0/new-notifications/reset-to-system-default',
    () => resetNotificationSettings('messages'),
    { params: { notificationSettingType: 'messages' } },
  ],
  ['/api/3.0/new-notifications/notification-schedule-reset-to-system-default', resetNotificationSchedule, undefined],
  ['/api/3.0/contractors/marketplace-requests/instant-bid-reminder-seen', markInstantBidReminderSeen, undefined],
])('POST %s', async (address, send, body) => {
  const asked = answerRequests({});
  await send();
  expect(asked).toMatchObject([{ request: `POST ${address}`, body }]);
});

test.each([
  ['production', 1],
  ['quality', 1],
  ['testing', 0],
])('a settings change in %s is tracked %i times', async (env, count) => {
  config.appEnv = env;
  const asked = answerRequests({ 'POST /api/3.0/analytics/track': 'no connection' });
  track({ eventName: 'notification-settings-update', properties: { items: [] } });
  // `track` returns no promise to wait for, so a timer gives the request time to go out and fail.
  await new Promise((resolve) => setTimeout(resolve));
  const sent = { body: { eventName: 'notification-settings-update', properties: { items: [] }, fromApp: true } };
  // The lengths of the arrays must match: a count of 0 gives an empty array, which fails if
  // anything was sent.
  expect(asked).toMatchObject(Array(count).fill(sent));
});
