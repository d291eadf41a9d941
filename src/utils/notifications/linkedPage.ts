import { apiUrl } from '../config';

/** Target of a notification's link: a path on Zelmo's web site, which opens with the cleaner signed in, or another address. */
export type LinkedPage = { path: string } | { address: string };

/** Returns `undefined` for anything but a web page, and for a path that would lead to another host. */
export function linkedPage(link: string): LinkedPage | undefined {
  if (!link || !URL.canParse(link, apiUrl)) return undefined;
  const { origin, pathname, search, hash } = new URL(link, apiUrl);
  // A path that starts with two slashes would name another host.
  if (origin === new URL(apiUrl).origin) return pathname.startsWith('//') ? undefined : { path: pathname + search + hash };
  return /^https?:\/\//i.test(link) ? { address: link } : undefined;
}
