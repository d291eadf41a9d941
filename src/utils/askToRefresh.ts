import { showAlert } from '../platform/alert';
import { wait } from './timing';
import { t } from './translation';

/** After a trip to the browser, where much may have changed: waits until the cleaner is back and wants to see it. */
export async function askToRefresh(delay: number): Promise<void> {
  await wait(delay);
  await showAlert({
    title: t('weNeedToRefreshThisPage'),
    buttons: [{ id: 'ok', label: t('ok').toUpperCase() }],
    dismissable: false,
  });
}
