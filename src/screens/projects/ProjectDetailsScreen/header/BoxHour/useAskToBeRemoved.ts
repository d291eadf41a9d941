import { useState } from 'react';
import { whileProjectLoads } from '../../../../../actions/openProject';
import { refreshOpenProject } from '../../../../../actions/projects';
import { useT } from '../../../../../hooks/useT';
import { showAlert } from '../../../../../platform/alert';
import { useAppDispatch, useAppSelector } from '../../../../../reducers/store';
import { askToBeRemovedFromProject } from '../../../../../services/projects';
import { logError } from '../../../../../utils/logError';
import { projectDetailsScreenTestIds as ids } from '../../../../../utils/projectTestIds';
import { isOutdated } from '../../../../../utils/requestError';
import { showMessageSent } from './showMessageSent';

/** After a confirmation, asks the customer to remove the cleaner from the job. Failed requests show an error message themselves. */
export function useAskToBeRemoved() {
  const t = useT();
  const dispatch = useAppDispatch();
  const [showAskToBeRemovedModal, setShowAskToBeRemovedModal] = useState(false);
  const { assignmentId, isRepeatingSpecialProject } = useAppSelector((state) => state.project);

  const askToBeRemoved = async (id: number) => {
    const answer = await showAlert({
      title: t('areYouSure'),
      message: t('projectDetailsScreen.askToBeRemovedAreYouSure'),
      buttons: [
        { id: 'ask', label: t('projectDetailsScreen.askToBeRemovedConfirm'), testId: ids.CONFIRM_ASK_TO_BE_REMOVED_BUTTON },
        { id: 'cancel', label: t('cancel'), style: 'cancel', testId: ids.CANCEL_ASK_TO_BE_REMOVED_BUTTON },
      ],
    });
    if (answer !== 'ask') return;
    // The loader prevents a second request on a slow connection. The customer would be notified twice.
    await dispatch(whileProjectLoads(() => askToBeRemovedFromProject(id)));
    await showMessageSent(t('projectDetailsScreen.askToBeRemovedSuccess'));
  };

  return {
    assignmentId,
    showAskToBeRemovedModal,
    closeAskToBeRemovedModal: () => setShowAskToBeRemovedModal(false),
    showAskToBeRemovedDialog: () => {
      if (isRepeatingSpecialProject) setShowAskToBeRemovedModal(true);
      else if (assignmentId)
        askToBeRemoved(assignmentId).catch((error) => {
          logError(error);
          // The customer may already have removed the cleaner.
          if (isOutdated(error)) dispatch(refreshOpenProject());
        });
    },
  };
}
