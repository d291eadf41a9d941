import { links } from '../platform/links';

let isUsed = false;

/** The link that launched the app, until somebody has followed it. */
export const launchLink = {
  read: async (): Promise<string | null> => (isUsed ? null : links.launchLink()),
  use(): void {
    isUsed = true;
    links.forgetLaunchLink();
  },
};
