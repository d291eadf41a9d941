import { showAlert } from '../platform/alert';
import { links } from '../platform/links';
import { apiUrl } from '../utils/config';
import { offerSnackbar } from '../utils/snackbar';
import { http } from './http';
import { MagicLinkHelper, redirectToLink } from './magicLinks';

jest.mock('../platform/alert', () => ({ showAlert: jest.fn() }));

const alert = jest.mocked(showAlert);
const post = jest.spyOn(http, 'post');
const open = jest.spyOn(links, 'open').mockResolvedValue();
const snackbar = jest.fn();
offerSnackbar(snackbar);

beforeEach(() => {
  jest.clearAllMocks();
  alert.mockResolvedValue('open');
  post.mockResolvedValue({ data: { magic_link_url: '/magic/abc' } });
});

test.each([
  ['/magic/abc', `${apiUrl}/magic/abc`],
  ['magic/abc', `${apiUrl}/magic/abc`],
  ['.other.example/x', `${apiUrl}/.other.example/x`],
  ['//other.example/x', undefined],
  ['https://other.example/x', undefined],
  ['', undefined],
  [undefined, undefined],
])('a sign-in link %s stays on the platform', (path, address) => {
  expect(MagicLinkHelper.addressOf(path)).toBe(address);
});

test('a page of the web site opens signed in, after the steps that the caller asked for', async () => {
  const steps: string[] = [];
  const opened = { current: false };
  post.mockImplementation(async () => {
    steps.push('request');
    return { data: { data: { magic_link_url: '/magic/abc' } } };
  });
  await redirectToLink(
    '/badges/',
    false,
    () => steps.push(`after, opened: ${opened.current}`),
    () => steps.push('before'),
    opened,
  );
  expect(steps).toEqual(['before', 'request', 'after, opened: true']);
  expect(open).toHaveBeenCalledWith(`${apiUrl}/magic/abc`);
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a cancelled question leads nowhere', async () => {
  alert.mockResolvedValue('cancel');
  await redirectToLink('/badges/');
  expect(post).not.toHaveBeenCalled();
  expect(open).not.toHaveBeenCalled();
});

test('an address of its own opens as it is', async () => {
  await redirectToLink('https://help.example/page', true);
  expect(open).toHaveBeenCalledWith('https://help.example/page');
  expect(post).not.toHaveBeenCalled();
});

test('an answer without a link is told, and nothing counts as opened', async () => {
  const opened = { current: false };
  post.mockResolvedValue({ data: {} });
  await redirectToLink('/badges/', false, undefined, undefined, opened);
  expect(snackbar).toHaveBeenCalledWith({ message: 'Server error. Please, try again later.' });
  expect(open).not.toHaveBeenCalled();
  expect(opened.current).toBe(false);
});
