import { showAlert } from '../../platform/alert';
import { MagicLinkHelper, redirectToLink } from '../../services/magicLinks';
import { logError } from '../../utils/logError';
import { linkKind } from '../../utils/notifications/linkKind';
import { t } from '../../utils/translation';

/** Asks before a page opens in the browser. On the platform's own site the cleaner is signed in there. */
export async function handleOpenLink(link: string): Promise<void> {
  const kind = linkKind(link);
  if (kind === 'address') return redirectToLink(link, true);
  if (kind !== 'path') return;

  const answer = await showAlert({
    title: t('openInBrowser'),
    message: t('openWebsite'),
    buttons: [
      { id: 'open', label: t('okOpen') },
      { id: 'cancel', label: t('cancel'), style: 'cancel' },
    ],
  });
  if (answer !== 'open') return;

  const buttons = [{ id: 'ok' as const, label: t('ok') }];
  showAlert({ title: t('redirecting'), message: t('redirectingWebsite'), buttons });
  const isOpen = await MagicLinkHelper.getMagicLink(link).then(MagicLinkHelper.openLink, logError);
  if (!isOpen) showAlert({ title: t('error.title'), message: t('connectionProblem'), buttons });
}
