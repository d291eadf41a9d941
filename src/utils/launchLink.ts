import { links } from '../platform/links';

/** Another link in its place; null once it has been followed. */
let newest: string | null | undefined;

/** The link that launched the app, or the last one that came while it was opening, until somebody has followed it. */
export const launchLink = {
  async read(): Promise<string | null> {
    const first = await links.launchLink();
    return newest === undefined ? first : newest;
  },
  replace(url: string): void {
    newest = url;
  },
  use(): void {
    newest = null;
    links.forgetLaunchLink();
  },
  /** When the screens end. Android keeps what was read, and another link may open them again. */
  end(): void {
    if (newest === null) newest = undefined;
    links.forgetLaunchLink();
  },
};
