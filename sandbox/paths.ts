/** Whether a path belongs to the server or a partner's service, not to a page of the app. */
export const isServerPath = (path: string) => /^\/(api|oauth|maps|chat-service)\//.test(path);

/** Returns whether a path matches a pattern, in which `*` matches any text. A trailing slash makes no difference. */
export function matches(pattern: string, path: string) {
  const literal = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&');
  return new RegExp(`^${pattern.replace(/\/$/, '').split('*').map(literal).join('.*')}/?$`).test(path);
}
