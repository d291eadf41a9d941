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

/** One-time links that open a page of the platform's web site with the cleaner signed in. */
export const MagicLinkHelper = {
  /** The path of a link that leads to the given page; nothing when the platform sent none. */
  async getMagicLink(redirectTo: string): Promise<string | undefined> {
    const { data } = await http.post<MagicLinkAnswer>('/api/1.0/magic-links/generate', { redirectTo }, { answer: 'record' });
    return data.magic_link_url ?? data.data?.magic_link_url;
  },

  /** The link's whole address; nothing when it would lead away from the platform, since whoever gets it is signed in. */
  addressOf(path: string | undefined): string | undefined {
    if (!path || !URL.canParse(path, apiUrl)) return undefined;
    const address = new URL(path, apiUrl);
    return address.origin === new URL(apiUrl).origin ? address.href : undefined;
  },

  /** Opens the link in the browser; gives whether that was possible. A failure's own words would tell the link, so they go no further. */
  async openLink(path: string | undefined): Promise<boolean> {
    const address = MagicLinkHelper.addressOf(path);
    if (!address) return false;
    // The link may have been long in coming.
    if (!links.mayOpenLater())
      await showAlert({ title: t('openInBrowser'), buttons: [{ id: 'open', label: t('okOpen') }], dismissable: false });
    return links.open(address).then(
      () => true,
      () => false,
    );
  },
};

/**
 * Asks the cleaner, then opens a page of the web site in the browser: signed in, or with `directly` the very address.
 * It ends as soon as the question shows, and never fails: what goes wrong later is told to the cleaner.
 * Once the page has been opened `opened` is set and `afterOpening` runs; when it wasn't, also after "Cancel", `nothingOpened` does.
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

/** What the question names: the words of a link may promise another place. */
function placeOf(address: string) {
  if (!URL.canParse(address)) return address;
  const { host, pathname } = new URL(address);
  return host || pathname;
}

/** Opens a page of the web site with the cleaner signed in; gives whether that was possible, and tells the cleaner when it wasn't. */
export async function openSignedIn(link: string): Promise<boolean> {
  try {
    if (await MagicLinkHelper.openLink(await MagicLinkHelper.getMagicLink(link))) return true;
    showSnackbar({ message: 'Server error. Please, try again later.' });
  } catch (error) {
    // Of a failed request the cleaner has already been told.
    logError(error, readRequestError(error) ? {} : { userMessage: t('generalError') });
  }
  return false;
}
