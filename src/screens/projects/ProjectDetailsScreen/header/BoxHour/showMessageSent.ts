import { showAlert } from '../../../../../platform/alert';
import { t } from '../../../../../utils/translation';

/** Tells the cleaner that the customer has been asked. */
export const showMessageSent = (message: string) =>
  showAlert({ title: t('projectDetailsScreen.messageSent'), message, buttons: [{ id: 'ok', label: t('ok') }] });
