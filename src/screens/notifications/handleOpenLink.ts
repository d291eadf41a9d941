import { showAlert } from '../../platform/alert';
import { MagicLinkHelper, redirectToLink } from '../../services/magicLinks';
import { logError } from '../../utils/logError';
import { linkedPage } from '../../utils/notifications/linkedPage';
import { t } from '../../utils/translation';

/** Asks before opening a page in the browser. On Zelmo's web site, the cleaner is signed in. */
export async function handleOpenLink(link: string): Promise<void> {
  const page = linkedPage(link);
  if (!page) return;
  if ('address' in page) return redirectToLink(page.address, true);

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
  const isOpen = await MagicLinkHelper.getMagicLink(page.path).then(MagicLinkHelper.openLink, logError);
  if (!isOpen) showAlert({ title: t('error.title'), message: t('connectionProblem'), buttons });
}
