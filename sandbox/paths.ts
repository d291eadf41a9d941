/** Paths that the platform and its partners answer, never the app's own pages. */
export const isPlatform = (path: string) => /^\/(api|oauth|maps|chat-service)\//.test(path);

/** Whether a path is the asked one, in which `*` stands for anything; a slash at the end makes no difference. */
export function matches(pattern: string, path: string) {
  const literal = (text: string) => text.replace(/[.+?^${}()|[\]\\]/g, '\\$&');
  return new RegExp(`^${pattern.replace(/\/$/, '').split('*').map(literal).join('.*')}/?$`).test(path);
}
