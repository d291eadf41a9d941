import { redirectToLink } from '../../services/magicLinks';
import { openUrl } from '../../utils/openUrl';

/** Only these kinds of links are opened, because texts may come from the server or from other users. */
const openable = /^(https?|mailto|tel):/i;

export async function openLink(target: string, askFirst: boolean) {
  if (!openable.test(target)) return;
  if (askFirst) return redirectToLink(target, true);
  await openUrl(target);
}
