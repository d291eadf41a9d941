import { showAlert } from '../platform/alert';
import { apiUrl } from './config';
import { openUrl } from './openUrl';
import { t } from './translation';
import { webPages } from './webPages';

/** Tells a host that this app is for cleaners, and offers the right one. `onLeave` is called when the host opens it or the web site. */
export async function showWrongAppAlert(onLeave?: () => void): Promise<void> {
  const answer = await showAlert({
    title: t('wrongAppAlert.title'),
    message: t('wrongAppAlert.message'),
    buttons: [
      { id: 'store', label: t('wrongAppAlert.goToPlayStore'), testId: 'button-go-to-store' },
      { id: 'website', label: t('wrongAppAlert.goToWebsite'), testId: 'button-go-to-website' },
      { id: 'cancel', label: t('cancel'), testId: 'button-cancel', style: 'cancel' },
    ],
  });
  if (answer !== 'store' && answer !== 'website') return;
  onLeave?.();
  await openUrl(answer === 'store' ? webPages.hostApp : apiUrl);
}
