import { showAlert } from '../platform/alert';
import { wait } from './timing';
import { t } from './translation';

/**
 * For a trip to a web page that may change what the app shows: the cleaner finds this question on the way back.
 * The delay lets the browser open first.
 */
export async function askToRefresh(delay: number, refresh: () => unknown): Promise<void> {
  await wait(delay);
  await showAlert({ title: t('weNeedToRefreshThisPage'), buttons: [{ id: 'ok', label: t('ok').toUpperCase() }], dismissable: false });
  await refresh();
}
