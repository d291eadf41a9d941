import { showAlert } from '../platform/alert';
import { wait } from './timing';
import { t } from './translation';

/** Shows an alert after `delay` milliseconds and resolves when it is closed. For use after a web page that may have changed data. */
export async function askToRefresh(delay: number): Promise<void> {
  await wait(delay);
  await showAlert({
    title: t('weNeedToRefreshThisPage'),
    buttons: [{ id: 'ok', label: t('ok').toUpperCase() }],
    dismissable: false,
  });
}
