import { showAlert } from '../platform/alert';
import { links } from '../platform/links';
import { apiUrl } from '../utils/config';
import { logError } from '../utils/logError';
import { openUrl } from '../utils/openUrl';
import { readRequestError } from '../utils/requestError';
import { showSnackbar } from '../utils/snackbar';
import { t } from '../utils/translation';
import { http } from './http';

type MagicLinkAnswer = { magic_link_url?: string; data?: { magic_link_url?: string } };

/** One-time links that open a page of Zelmo's website with the cleaner logged in. */
export const MagicLinkHelper = {
  /** Returns the path of a link to a page. */
  async getMagicLink(redirectTo: string): Promise<string | undefined> {
    const { data } = await http.post<MagicLinkAnswer>('/api/1.0/magic-links/generate', { redirectTo }, { answer: 'record' });
    return data.magic_link_url ?? data.data?.magic_link_url;
  },

  /** Returns the full URL, or undefined if it leads to another site, because the link logs in whoever opens it. */
  addressOf(path: string | undefined): string | undefined {
    if (!path || !URL.canParse(path, apiUrl)) return undefined;
    const address = new URL(path, apiUrl);
    return address.origin === new URL(apiUrl).origin ? address.href : undefined;
  },

  /** Opens the link in the browser. Returns whether that worked. The error is dropped, because its message contains the link. */
  async openLink(path: string | undefined): Promise<boolean> {
    const address = MagicLinkHelper.addressOf(path);
    if (!address) return false;
    const open = () =>
      links.open(address).then(
        () => true,
        () => false,
      );
    if (await open()) return true;
    // A browser opens a page only shortly after a press, and the link may have taken longer. Safari never does after a request.
    await showAlert({ title: t('openInBrowser'), buttons: [{ id: 'open', label: t('okOpen') }], dismissable: false });
    return open();
  },
};

/**
 * Asks the cleaner, then opens a page of the website in the browser, logged in. With `directly`, opens `link` itself. Resolves when the
 * question is shown, and never rejects: later failures are shown to the cleaner. After opening the page, sets `opened` and calls
 * `afterOpening`. Otherwise, also after "Cancel", calls `nothingOpened`.
 */
export async function redirectToLink(
  link: string,
  directly = false,
  afterOpening?: () => void,
  beforeRequesting?: () => void,
  opened?: { current: boolean },
  nothingOpened?: () => void,
): Promise<void> {
  const question = showAlert({
    title: t('openInBrowser'),
    message: directly ? placeOf(link) : t('featureNotAvailable'),
    buttons: [
      { id: 'open', label: t('okOpen') },
      { id: 'cancel', label: t('cancel'), style: 'cancel' },
    ],
  });

  const openPage = () => {
    if (directly) return openUrl(link);
    if (!afterOpening && !opened)
      showAlert({ title: t('redirecting'), message: t('redirectingWebsite'), buttons: [{ id: 'ok', label: t('ok') }] });
    beforeRequesting?.();
    return openSignedIn(link);
  };
  const follow = async () => {
    if ((await question) !== 'open' || !(await openPage())) return nothingOpened?.();
    if (opened) opened.current = true;
    afterOpening?.();
  };
  follow().catch(logError);
}

/** Returns the real target for the question, because the text of a link may promise another one. */
function placeOf(address: string) {
  if (!URL.canParse(address)) return address;
  const { host, pathname } = new URL(address);
  return host || pathname;
}

/** Opens a page of the website with the cleaner logged in. Returns whether that worked, and shows a message if it didn't. */
export async function openSignedIn(link: string): Promise<boolean> {
  try {
    if (await MagicLinkHelper.openLink(await MagicLinkHelper.getMagicLink(link))) return true;
    showSnackbar({ message: 'Server error. Please, try again later.' });
  } catch (error) {
    // The cleaner has already seen the message of a failed request.
    logError(error, readRequestError(error) ? {} : { userMessage: t('generalError') });
  }
  return false;
}
