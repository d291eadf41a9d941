import { showAlert } from '../../../../../platform/alert';
import { deviceEvents } from '../../../../../utils/deviceEvents';
import { t } from '../../../../../utils/translation';

/** Confirms that the customer was asked, then reloads the project, because the customer may already have agreed. */
export async function showMessageSent(message: string) {
  await showAlert({ title: t('projectDetailsScreen.messageSent'), message, buttons: [{ id: 'ok', label: t('ok') }] });
  deviceEvents.emit('RefetchProject');
}
