import { openOtherApp } from './pageClosing.web';
import { tabStorage } from './storage.web';

const LAUNCH_LINK = 'launchLink';

/**
 * Moves the link that launched the app from the page's URL to the tab's storage, where it can be deleted. `backButton` adds the page to
 * the history several times, and reloading any entry would open the link again, even one that recovers an account and works only once.
 */
function takeLaunchLink() {
  const { pathname, href } = window.location;
  if (pathname === '/') return;
  tabStorage.setItem(LAUNCH_LINK, href);
  // In a wide window, the app runs in a frame of the page.
  for (const { history } of window.frameElement ? [window, window.parent] : [window]) history.replaceState(history.state, '', '/');
}
takeLaunchLink();

/** While the app is open, only tests send links, as "zelmo:link" events. */
export const links = {
  /** The link is kept until it is handled after the log-in, even if the page is reloaded. */
  launchLink: async (): Promise<string | null> => tabStorage.getItem(LAUNCH_LINK),
  forgetLaunchLink: (): void => tabStorage.removeItem(LAUNCH_LINK),
  onLink(listener: (url: string) => void): () => void {
    const receive = (event: Event) => {
      const { url } = (event as CustomEvent<{ url?: unknown }>).detail ?? {};
      if (typeof url === 'string') listener(url);
    };
    window.addEventListener('zelmo:link', receive);
    return () => window.removeEventListener('zelmo:link', receive);
  },
  open: async (url: string): Promise<void> => {
    if (!/^https?:/i.test(url)) return openOtherApp(url);
    const page = window.open(url, '_blank');
    // The browser has blocked the page, because the last press was too long ago.
    if (!page) throw new Error('The browser has opened no page');
    page.opener = null;
  },
  /** Opens the store page, because browsers don't report whether a link has opened an app. */
  openApp: (_link: string, storePage: string): Promise<void> => links.open(storePage),
  /** A page can't open the browser's settings for it. The cleaner finds them next to the address bar. */
  hasSettings: false,
  openSettings: async (): Promise<void> => {},
};
