import { links } from '../platform/links';

/** A later link that replaces the launch link. Null once the link was handled. */
let newest: string | null | undefined;

/** The link that launched the app, or the last one that arrived during the start. Kept until it is handled. */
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
  /**
   * Called when the app unmounts. Android may keep the process, and with it `newest`: without this reset, the next link that opens the app
   * would count as handled.
   */
  end(): void {
    if (newest === null) newest = undefined;
    links.forgetLaunchLink();
  },
};
