/*
 * Asks the cleaner to confirm the completion of a project, and resolves to true only for the "yes"
 * button. The alert isn't dismissable, so the cleaner has to choose one of the two buttons.
 */
import { showAlert } from '../platform/alert';
import { projectDetailsScreenTestIds as ids } from './projectTestIds';
import type { Translate } from './translation';
import { capitalize } from './wording';

export const confirmCompletion = async (t: Translate) =>
  'yes' ===
  (await showAlert({
    title: t('markAsCompletedScreen.completingProject'),
    message: t('markAsCompletedScreen.areYouSure'),
    dismissable: false,
    buttons: [
      { id: 'cancel', label: capitalize(t('cancel')), style: 'cancel', testId: ids.CANCEL_COMPLETE_PROJECT },
      { id: 'yes', label: capitalize(t('yes')), testId: ids.CONFIRM_COMPLETE_PROJECT },
    ],
  }));
