import { showAlert } from '../../../../../platform/alert';
import { deviceEvents } from '../../../../../utils/deviceEvents';
import { t } from '../../../../../utils/translation';

/** Tells the cleaner that the customer has been asked. A customer who agrees at once has taken the job away by then. */
export async function showMessageSent(message: string) {
  await showAlert({ title: t('projectDetailsScreen.messageSent'), message, buttons: [{ id: 'ok', label: t('ok') }] });
  deviceEvents.emit('RefetchProject');
}
