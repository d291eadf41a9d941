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
  ['a kind with a screen', { notificationType: 'ContractorConnectedToNewCustomer', link: '/customers' }, customers, undefined],
  ['an older one', { raw: { notificationType: 'ContractorConnectedToNewCustomer' } }, customers, undefined],
  ['a kind without a screen', { notificationType: 'News' }, inbox, undefined],
  ['such a kind with a page', { notificationType: 'News', link: '/news' }, undefined, ['/news']],
  ['its whole address', { link: onWebSite('/news?id=1#top') }, undefined, ['/news?id=1#top']],
  ['a page elsewhere', { link: 'https://example.com' }, undefined, ['https://example.com', true]],
  ['one that only begins like the platform’s', { link: disguised }, undefined, [disguised, true]],
  ['a path that leads to another host', { link: '//example.com' }, undefined, undefined],
  ['another that does', { link: '/\t/example.com' }, undefined, undefined],
  ['one that does once its dots are read', { link: '/.//example.com/login' }, undefined, undefined],
  ['a link to run', { link: 'javascript:alert(1)' }, undefined, undefined],
])('%s', async (_, data, route, page) => {
  const asked = answerRequests({});
  await createStore().dispatch(onNotificationPress({ id: 4, data, read_at: null, utc_created_at: '' }));
  expect(jest.mocked(navigate).mock.calls.map(([to]) => to)).toEqual(route ? [route] : []);
  expect(jest.mocked(redirectToLink).mock.calls).toEqual(page ? [page] : []);
  expect(asked.filter(({ request }) => request.includes('read-many'))).toEqual([]);
});

test('one that leads nowhere is read by the tap', async () => {
  const asked = answerRequests({});
  await createStore().dispatch(onNotificationPress({ id: 4, data: { body: 'Hello' }, read_at: null, utc_created_at: '' }));
  expect(asked[0]).toMatchObject({ request: 'POST /api/3.0/notifications/read-many', body: { notificationsId: [4] } });
});
