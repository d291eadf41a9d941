import { createStore } from '../../reducers/store';
import { answerRequests } from '../../services/answerRequests';
import { redirectToLink } from '../../services/magicLinks';
import { navigate } from '../../utils/navigation';
import { onWebSite } from '../../utils/webPages';
import { onNotificationPress } from './onNotificationPress';

jest.mock('../../platform/push', () => ({}));
jest.mock('../../services/magicLinks', () => ({ redirectToLink: jest.fn() }));
jest.mock('../../utils/navigation', () => ({ ...jest.requireActual('../../utils/navigation'), navigate: jest.fn() }));

const inbox = { stack: 'LoggedStack', screen: 'NotificationsScreen' };
const customers = { stack: 'MoreOptionsStack', screen: 'MyCustomersScreen' };

const disguised = onWebSite('/').replace(/\/$/, '@example.com/');

beforeEach(jest.clearAllMocks);

test.each([
  [
    'opens the screen that belongs to the type',
    { notificationType: 'ContractorConnectedToNewCustomer', link: '/customers' },
    customers,
    undefined,
  ],
  ['opens the screen for an older notification', { raw: { notificationType: 'ContractorConnectedToNewCustomer' } }, customers, undefined],
  ['opens the inbox for a type without a screen', { notificationType: 'News' }, inbox, undefined],
  ['opens the link for a type without a screen', { notificationType: 'News', link: '/news' }, undefined, ['/news']],
  ["opens a page of Zelmo's web site by its path", { link: onWebSite('/news?id=1#top') }, undefined, ['/news?id=1#top']],
  ['opens a link to another web site', { link: 'https://example.com' }, undefined, ['https://example.com', true]],
  ["treats a link that only resembles Zelmo's web site as external", { link: disguised }, undefined, [disguised, true]],
  ['ignores a path to another host', { link: '//example.com' }, undefined, undefined],
  ['ignores a path to another host that contains a tab', { link: '/\t/example.com' }, undefined, undefined],
  ['ignores a path to another host that contains a dot', { link: '/.//example.com/login' }, undefined, undefined],
  ['ignores a link with JavaScript', { link: 'javascript:alert(1)' }, undefined, undefined],
])('%s', async (_, data, route, page) => {
  const asked = answerRequests({});
  await createStore().dispatch(onNotificationPress({ id: 4, data, read_at: null, utc_created_at: '' }));
  expect(jest.mocked(navigate).mock.calls.map(([to]) => to)).toEqual(route ? [route] : []);
  expect(jest.mocked(redirectToLink).mock.calls).toEqual(page ? [page] : []);
  expect(asked.filter(({ request }) => request.includes('read-many'))).toEqual([]);
});

test('marks a notification without a link as read', async () => {
  const asked = answerRequests({});
  await createStore().dispatch(onNotificationPress({ id: 4, data: { body: 'Hello' }, read_at: null, utc_created_at: '' }));
  expect(asked[0]).toMatchObject({ request: 'POST /api/3.0/notifications/read-many', body: { notificationsId: [4] } });
});
