import { redirectToLink } from '../../services/magicLinks';
import { openUrl } from '../../utils/openUrl';

/** Texts may come from the server or from other users: of their addresses only these kinds open. */
const openable = /^(https?|mailto|tel):/i;

export async function openLink(target: string, askFirst: boolean) {
  if (!openable.test(target)) return;
  if (askFirst) return redirectToLink(target, true);
  await openUrl(target);
}
