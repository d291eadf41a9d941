import { createStore } from '../../reducers/store';
import { answerRequests } from '../../services/answerRequests';
import { redirectToLink } from '../../services/magicLinks';
import { navigate } from '../../utils/navigation';
import { onNotificationPress } from './onNotificationPress';

jest.mock('../../platform/push', () => ({}));
jest.mock('../../services/magicLinks', () => ({ redirectToLink: jest.fn() }));
jest.mock('../../utils/navigation', () => ({ ...jest.requireActual('../../utils/navigation'), navigate: jest.fn() }));

const inbox = { stack: 'LoggedStack', screen: 'NotificationsScreen' };
const customers = { stack: 'MoreOptionsStack', screen: 'MyCustomersScreen' };

beforeEach(jest.clearAllMocks);

test.each([
  ['a kind with a screen', { notificationType: 'ContractorConnectedToNewCustomer', link: '/customers' }, customers, undefined],
  ['an older one', { raw: { notificationType: 'ContractorConnectedToNewCustomer' } }, customers, undefined],
  ['a kind without a screen', { notificationType: 'News' }, inbox, undefined],
  ['such a kind with a page', { notificationType: 'News', link: '/news' }, undefined, ['/news']],
  ['a page elsewhere', { link: 'https://example.com' }, undefined, ['https://example.com', true]],
  ['a path that leads to another host', { link: '//example.com' }, undefined, undefined],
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
