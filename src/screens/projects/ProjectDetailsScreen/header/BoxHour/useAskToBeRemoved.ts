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

/** Tells the customer that the cleaner wants to be taken off the job, after a question. Of a failure the cleaner has read already. */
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
    // On a bad connection the cleaner would ask again, and the customer be told twice.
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
          // The customer may have done so by themselves.
          if (isOutdated(error)) dispatch(refreshOpenProject());
        });
    },
  };
}
