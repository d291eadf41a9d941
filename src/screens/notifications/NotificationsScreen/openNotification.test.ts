import { showAlert } from '../../../platform/alert';
import { links } from '../../../platform/links';
import { answerRequests } from '../../../services/answerRequests';
import { navigate } from '../../../utils/navigation';
import { onWebSite } from '../../../utils/webPages';
import { openNotification } from './openNotification';

jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn(async () => 'open') }));
jest.mock('../../../platform/links', () => ({ links: { open: jest.fn(async () => {}), mayOpenLater: () => true } }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

const magicLink = 'POST /api/1.0/magic-links/generate';
const titles = () => jest.mocked(showAlert).mock.calls.map(([{ title }]) => title);
const settled = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(jest.clearAllMocks);

test.each([
  ['a kind with a screen', { notificationType: 'NewPayoutNotification', link: '/payouts' }, 'PaymentsScreen', []],
  ['an older one', { raw: { notificationType: 'NewPayoutNotification' } }, 'PaymentsScreen', []],
  ["an older one's page", { raw: { notificationType: 'News', link: '/news' } }, undefined, ['Open in browser?', 'Redirecting']],
  ['one without anything', {}, undefined, []],
  ['a page of the platform', { notificationType: 'News', link: '/news' }, undefined, ['Open in browser?', 'Redirecting']],
  ['a path without its slash', { link: 'news?id=1' }, undefined, ['Open in browser?', 'Redirecting']],
  ['its whole address', { link: onWebSite('/news') }, undefined, ['Open in browser?', 'Redirecting']],
  ['a page elsewhere', { link: 'https://example.com' }, undefined, ['Open in browser?']],
  ['a link to run', { link: 'javascript:alert(1)' }, undefined, []],
  ['a host that looks like a path', { link: '//example.com' }, undefined, []],
  ['nothing at all', null, undefined, []],
])('%s', async (_, data, screen, alerts) => {
  answerRequests({ [magicLink]: { data: { magic_link_url: '/magic/1' } } });
  openNotification({ id: 1, data, read_at: null, utc_created_at: '' });
  await settled();
  expect(jest.mocked(navigate).mock.calls.map(([to]) => (to as { screen: string }).screen)).toEqual(screen ? [screen] : []);
  expect(titles()).toEqual(alerts);
  expect(links.open).toHaveBeenCalledTimes(alerts.length > 0 ? 1 : 0);
});

test('who cannot be signed in is told so', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  answerRequests({ [magicLink]: { status: 500 } });
  openNotification({ id: 1, data: { link: '/news' }, read_at: null, utc_created_at: '' });
  await settled();
  expect(titles()).toEqual(['Open in browser?', 'Redirecting', 'Error']);
});
