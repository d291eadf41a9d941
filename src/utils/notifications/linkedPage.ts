import { apiUrl } from '../config';

/** What a notification's link leads to: a path of the platform's site, where whoever follows it is signed in, or an address elsewhere. */
export type LinkedPage = { path: string } | { address: string };

/** Nothing for what is no web page, and for a path that leads away from the platform. */
export function linkedPage(link: string): LinkedPage | undefined {
  if (!link || !URL.canParse(link, apiUrl)) return undefined;
  const { origin, pathname, search, hash } = new URL(link, apiUrl);
  // Where it is followed, a path that begins with two slashes would name another host.
  if (origin === new URL(apiUrl).origin) return pathname.startsWith('//') ? undefined : { path: pathname + search + hash };
  return /^https?:\/\//i.test(link) ? { address: link } : undefined;
}
