import { showAlert } from '../../../platform/alert';
import { links } from '../../../platform/links';
import { answerRequests } from '../../../services/answerRequests';
import { navigate } from '../../../utils/navigation';
import { onWebSite } from '../../../utils/webPages';
import { openNotification } from './openNotification';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn(async () => 'open') }));
jest.mock('../../../platform/links', () => ({ links: { open: jest.fn(async () => {}) } }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

const magicLink = 'POST /api/1.0/magic-links/generate';
const titles = () => jest.mocked(showAlert).mock.calls.map(([{ title }]) => title);
const settled = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(jest.clearAllMocks);

test.each([
  ['a notification type with a screen opens it', { notificationType: 'NewPayoutNotification', link: '/payouts' }, 'PaymentsScreen', []],
  ['old-format data opens its screen', { raw: { notificationType: 'NewPayoutNotification' } }, 'PaymentsScreen', []],
  ['old-format data opens its page', { raw: { notificationType: 'News', link: '/news' } }, undefined, ['Open in browser?', 'Redirecting']],
  ['an empty notification opens nothing', {}, undefined, []],
  ['a path opens the website', { notificationType: 'News', link: '/news' }, undefined, ['Open in browser?', 'Redirecting']],
  ['a path without a leading slash opens the website', { link: 'news?id=1' }, undefined, ['Open in browser?', 'Redirecting']],
  ['a full address of the website opens it', { link: onWebSite('/news') }, undefined, ['Open in browser?', 'Redirecting']],
  ['a link to another website opens without a sign-in', { link: 'https://example.com' }, undefined, ['Open in browser?']],
  ['a "javascript:" link opens nothing', { link: 'javascript:alert(1)' }, undefined, []],
  ['a host that looks like a path opens nothing', { link: '//example.com' }, undefined, []],
  ['missing data opens nothing', null, undefined, []],
])('%s', async (_, data, screen, alerts) => {
  answerRequests({ [magicLink]: { data: { magic_link_url: '/magic/1' } } });
  openNotification({ id: 1, data, read_at: null, utc_created_at: '' });
  await settled();
  expect(jest.mocked(navigate).mock.calls.map(([to]) => (to as { screen: string }).screen)).toEqual(screen ? [screen] : []);
  expect(titles()).toEqual(alerts);
  expect(links.open).toHaveBeenCalledTimes(alerts.length > 0 ? 1 : 0);
});

test("an error is shown if the sign-in link can't be created", async () => {
  jest.spyOn(console, 'error').mockImplementation();
  answerRequests({ [magicLink]: { status: 500 } });
  openNotification({ id: 1, data: { link: '/news' }, read_at: null, utc_created_at: '' });
  await settled();
  expect(titles()).toEqual(['Open in browser?', 'Redirecting', 'Error']);
});
