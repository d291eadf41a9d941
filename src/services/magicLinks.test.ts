/*
 * Checks how links are opened in the browser, with the dialog, the POST request, the opening of
 * links and the snackbar all replaced by mocks. The defaults in `beforeEach` describe the good
 * case: the cleaner presses "open", the server answers with a link, and the browser opens it. Each
 * test changes one of these answers, then checks which callbacks ran and what was shown or opened.
 */
import { showAlert } from '../platform/alert';
import { links } from '../platform/links';
import { apiUrl } from '../utils/config';
import { registerSnackbar } from '../utils/snackbar';
import { t } from '../utils/translation';
import { http } from './http';
import { MagicLinkHelper, redirectToLink } from './magicLinks';

// Jest lifts this call above the imports, so `magicLinks` already gets the mock when it loads.
jest.mock('../platform/alert', () => ({ showAlert: jest.fn() }));

const alert = jest.mocked(showAlert);
const post = jest.spyOn(http, 'post');
const open = jest.spyOn(links, 'open').mockResolvedValue();
const snackbar = jest.fn();
registerSnackbar(snackbar);

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  // `clearAllMocks` forgets calls but keeps implementations. Without these two lines, the dialog
  // that never answers or the response without a link would carry over into later tests.
  alert.mockResolvedValue('open');
  post.mockResolvedValue({ data: { magic_link_url: '/magic/abc' } });
});

// The third row shows why the path is resolved as a URL: simply appended to the site's address,
// `.other.example/x` would extend the host name. `//other.example/x` keeps only the scheme of the
// site and so changes the host.
test.each([
  ['/magic/abc', `${apiUrl}/magic/abc`],
  ['magic/abc', `${apiUrl}/magic/abc`],
  ['.other.example/x', `${apiUrl}/.other.example/x`],
  ['//other.example/x', undefined],
  ['https://other.example/x', undefined],
  ['', undefined],
  [undefined, undefined],
])("a sign-in link %s can't leave the site", (path, address) => {
  expect(MagicLinkHelper.addressOf(path)).toBe(address);
});

/** `redirectToLink` resolves when the question is shown. This also waits for the steps after it. */
async function redirect(...args: Parameters<typeof redirectToLink>) {
  await redirectToLink(...args);
  // `setImmediate` fires after the queue of settled promises is empty. The mocks answer without
  // timers, so by then the callbacks have run.
  await new Promise(setImmediate);
}

test('a web page opens signed in, and the callbacks run in the right order', async () => {
  const steps: string[] = [];
  const opened = { current: false };
  // Uses the nested form of the answer, while the default mock uses the flat one, so both places
  // of the link are covered.
  post.mockImplementation(async () => {
    steps.push('request');
    return { data: { data: { magic_link_url: '/magic/abc' } } };
  });
  await redirect(
    '/badges/',
    false,
    () => steps.push(`after, opened: ${opened.current}`),
    () => steps.push('before'),
    opened,
    () => steps.push('nothing opened'),
  );
  expect(steps).toEqual(['before', 'request', 'after, opened: true']);
  expect(open).toHaveBeenCalledWith(`${apiUrl}/magic/abc`);
  // The question is the only dialog: a caller that passes `afterOpening` or `opened` gets no
  // "redirecting" notice.
  expect(alert).toHaveBeenCalledTimes(1);
});

test('the caller only waits for the dialog to open', async () => {
  // A promise that never settles stands for a cleaner who hasn't answered. Awaiting the answer
  // inside `redirectToLink` would make this test time out.
  alert.mockReturnValue(new Promise(() => {}));
  await expect(redirectToLink('/badges/')).resolves.toBeUndefined();
});

test('if the browser has blocked the page, a second press opens it', async () => {
  open.mockRejectedValueOnce(new Error('The browser has opened no page'));
  const afterOpening = jest.fn();
  await redirect('/badges/', false, afterOpening);
  // One dialog is the question, the other asks for the second press.
  expect(alert).toHaveBeenCalledTimes(2);
  expect(open).toHaveBeenCalledTimes(2);
  expect(afterOpening).toHaveBeenCalledTimes(1);
});

// In the second row, the text before `@` is a user name, so the host is `other.example`. A `tel:`
// address has no host, so its path is shown.
test.each([
  ['https://help.example/page', 'help.example'],
  ['https://www.zelmo.com@other.example/page', 'other.example'],
  ['tel:+15550100', '+15550100'],
])('%s opens unchanged after a dialog that names its destination', async (address, place) => {
  await redirect(address, true);
  expect(alert).toHaveBeenCalledWith(expect.objectContaining({ message: place }));
  expect(open).toHaveBeenCalledWith(address);
  expect(post).not.toHaveBeenCalled();
});

// A row without `message` expects no snackbar at all, because cancelling is not a failure.
test.each<[string, () => void, { directly?: boolean; message?: string }]>([
  ['the cleaner cancels', () => alert.mockResolvedValue('cancel'), {}],
  ['the response has no link', () => post.mockResolvedValue({ data: {} }), { message: 'Server error. Please, try again later.' }],
  [
    'no app opens the address',
    () => open.mockRejectedValueOnce(new Error('No app for https://help.example/secret')),
    { directly: true, message: t('generalError') },
  ],
])('when %s, the caller is told that nothing was opened', async (_, prepare, { directly, message }) => {
  prepare();
  const opened = { current: false };
  const [afterOpening, nothingOpened] = [jest.fn(), jest.fn()];
  await redirect('/badges/', directly, afterOpening, undefined, opened, nothingOpened);
  expect(snackbar.mock.calls).toEqual(message ? [[expect.objectContaining({ message })]] : []);
  expect(opened.current).toBe(false);
  expect(afterOpening).not.toHaveBeenCalled();
  expect(nothingOpened).toHaveBeenCalledTimes(1);
  // `String` flattens the logged arguments, including the messages of errors, so an address hidden
  // in an error would be found here.
  expect(String(jest.mocked(console.error).mock.calls)).not.toContain('secret');
});
