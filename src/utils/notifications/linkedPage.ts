/** What a notification's link is: a web address, or a path of the platform's site, where whoever follows it is signed in. Nothing else opens. */
export function linkKind(link: string): 'address' | 'path' | undefined {
  if (/^https?:\/\//i.test(link)) return 'address';
  return /^\/(?![/\\])/.test(link) ? 'path' : undefined;
}
