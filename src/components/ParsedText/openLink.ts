import { links } from '../../platform/links';
import { redirectToLink } from '../../services/magicLinks';

/** Texts may come from the server or from other users: of their addresses only these kinds open. */
const openable = /^(https?|mailto|tel):/i;

export async function openLink(target: string, askFirst: boolean) {
  if (!openable.test(target)) return;
  const opening = askFirst ? redirectToLink(target, true) : links.open(target);
  // An address that the phone has no app for opens nothing.
  await opening.catch(() => {});
}
