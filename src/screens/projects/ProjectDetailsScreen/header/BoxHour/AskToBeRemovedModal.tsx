import { Icon } from '@brcv/brindlecove-shared-react/Icon';
import { refreshOpenProject } from '../../../../../actions/projects';
import { GenericModal } from '../../../../../components/modals/GenericModal';
import { useSending } from '../../../../../hooks/useSending';
import { useT } from '../../../../../hooks/useT';
import { useAppDispatch } from '../../../../../reducers/store';
import { askToBeRemovedFromProject } from '../../../../../services/projects';
import { logError } from '../../../../../utils/logError';
import { isOutdated } from '../../../../../utils/requestError';
import { themeColors } from '../../../../../utils/themeColors';
import { showMessageSent } from './showMessageSent';

export type AskTobeRemovedTypes = { show: boolean; close: () => void; assignmentId: number };

/** Asks whether the cleaner wants to leave a repeating project only on this date, or also on future ones. */
export function AskToBeRemovedModal({ show, close, assignmentId }: AskTobeRemovedTypes) {
  const t = useT();
  const dispatch = useAppDispatch();
  const [loading, whileSending] = useSending();

  const requestRemovalFromProject = async (thisAndFuture = false) => {
    // The request has already shown an error message. The cleaner can choose again.
    const handleFailure = (error: unknown) => {
      logError(error);
      if (isOutdated(error)) dispatch(refreshOpenProject());
    };
    const isSent = await whileSending(() => askToBeRemovedFromProject(assignmentId, thisAndFuture).then(() => true, handleFailure));
    if (!isSent) return;
    await showMessageSent(t(`${thisAndFuture ? 'askToBeRemovedModal' : 'projectDetailsScreen'}.askToBeRemovedSuccess`));
    close();
  };

  return (
    <GenericModal
      show={show}
      close={close}
      loading={loading}
      vertical
      icon={<Icon name="circle-exclamation-regular" size={70} color={themeColors.warning} />}
      title={t('askToBeRemovedModal.title')}
      description={t('askToBeRemovedModal.wouldYouLikeToBeRemoved')}
      buttons={[
        {
          label: t('askToBeRemovedModal.thisAndFutureProjects'),
          textProps: { color: 'main' },
          action: () => requestRemovalFromProject(true),
        },
        { label: t('askToBeRemovedModal.onlyThisProject'), textProps: { color: 'main' }, action: () => requestRemovalFromProject() },
        { label: t('cancel'), action: close },
      ]}
    />
  );
}
