import { openOtherApp } from './openPage.web';
import { tabStorage } from './storage.web';

const LAUNCH_LINK = 'launchLink';

/**
 * The page's own address is the link that launched the app. It moves to where it can be forgotten: the history soon holds the page many
 * times, and a reload of any of them would open the link again, also one that recovers an account and works only once.
 */
function takeLaunchLink() {
  const { pathname, href } = window.location;
  if (pathname === '/') return;
  tabStorage.setItem(LAUNCH_LINK, href);
  // On a wide window the app runs in a frame of the page.
  for (const { history } of window.frameElement ? [window, window.parent] : [window]) history.replaceState(history.state, '', '/');
}
takeLaunchLink();

/** A link that arrives later is a "zelmo:link" event of the window. */
export const links = {
  /** It waits for the log-in, also through a reload. */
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
  /** A browser opens a page only within some seconds after a press, and else blocks it without a word. */
  mayOpenLater: (): boolean => navigator.userActivation?.isActive ?? true,
  open: async (url: string): Promise<void> => {
    if (!/^https?:/i.test(url)) return openOtherApp(url);
    const page = window.open(url, '_blank');
    // A browser lets no page open when its link came long after the press.
    if (!page) throw new Error('The browser has opened no page');
    page.opener = null;
  },
  /** A browser never tells whether a link has opened an app. */
  openApp: (_link: string, storePage: string): Promise<void> => links.open(storePage),
  /** A browser's settings for the app can't be opened from it: the cleaner finds them beside the address. */
  hasSettings: false,
  openSettings: async (): Promise<void> => {},
};
