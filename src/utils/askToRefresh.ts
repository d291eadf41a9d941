import { showAlert } from '../platform/alert';
import { wait } from './timing';
import { t } from './translation';

/** Whether the alert is due or open. Don't reload before it is closed, or it may cover what opens as a result. */
export let isRefreshDue = false;

/** Shows an alert after `delay` milliseconds and resolves when it is closed. For use after a web page that may have changed data. */
export async function askToRefresh(delay: number): Promise<void> {
  isRefreshDue = true;
  await wait(delay);
  await showAlert({
    title: t('weNeedToRefreshThisPage'),
    buttons: [{ id: 'ok', label: t('ok').toUpperCase() }],
    dismissable: false,
  });
  isRefreshDue = false;
}
