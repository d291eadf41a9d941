export const socialNetworkAccountFormat = /^[A-Za-z0-9._]*$/;

const LONGEST_NAME = 49;

/** What the field holds after an edit: an edit that gives no valid account name is refused. */
export function handleSocialInputChange(edited: string, current: string) {
  if (socialNetworkAccountFormat.test(edited) && edited.length <= LONGEST_NAME) return edited;
  return edited.length <= 1 ? '' : current;
}
