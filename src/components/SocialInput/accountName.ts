export const socialNetworkAccountFormat = /^[A-Za-z0-9._]*$/;

const LONGEST_NAME = 49;

/** Returns the edited account name, or the current one if the edit isn't valid. */
export function handleSocialInputChange(edited: string, current: string) {
  if (socialNetworkAccountFormat.test(edited) && edited.length <= LONGEST_NAME) return edited;
  return edited.length <= 1 ? '' : current;
}
