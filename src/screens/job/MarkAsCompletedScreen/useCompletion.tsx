import { useState } from 'react';
import { isChecklistDone } from '../../../actions/checklist';
import { markAssignmentAsCompleted } from '../../../actions/job';
import { isStartChanged } from '../../../actions/projects';
import { ParsedText } from '../../../components/ParsedText';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { REFUSAL_TIMEOUT, refusalOf } from '../../../hooks/useCompleteProject';
import { useGenericModal } from '../../../hooks/useGenericModal';
import { useSending } from '../../../hooks/useSending';
import { useT } from '../../../hooks/useT';
import { showAlert } from '../../../platform/alert';
import type { ProjectState } from '../../../reducers/project';
import { useAppDispatch } from '../../../reducers/store';
import { type Dayjs, minutesBetween } from '../../../utils/date';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { showSnackbar } from '../../../utils/snackbar';
import { futureTimeError, validateHourlyProject } from './timeRules';

/** Completes an hourly job: asks why the times were changed, checks them, asks for confirmation and sends the request. */
export function useCompletion(project: ProjectState, capturedFinishedAt: Dayjs) {
  const t = useT();
  const dispatch = useAppDispatch();
  const { openModal, closeModal } = useGenericModal();
  // Also closes the job's screen beneath.
  const close = useCloseScreen(2);
  const [isSending, whileSending] = useSending();
  const [errors, setErrors] = useState({ start: '', finish: '' });
  const { startedAt, finishedAt, propertyTimezone } = project;

  const areFinishAndStartTimeValid = () => {
    const found = {
      start: futureTimeError(startedAt, propertyTimezone, t),
      finish: futureTimeError(finishedAt, propertyTimezone, t),
    };
    setErrors(found);
    return !found.start && !found.finish;
  };

  const send = async () => {
    const checklistCompletedOnApp = await dispatch(isChecklistDone(project));
    try {
      const alreadyCompleted = await dispatch(markAssignmentAsCompleted({ project, capturedFinishedAt, checklistCompletedOnApp }));
      const { assignmentStartedTime: start, assignmentCompletedTime: end } = alreadyCompleted ?? {};
      if (start && end) {
        showSnackbar({ type: 'success', message: t('markAsCompletedScreen.markedWithTimes', { start, end }), timeout: REFUSAL_TIMEOUT });
      } else showSnackbar({ type: 'success', message: t('completeProjectModal.successMessage') });
      close(() => navigate({ stack: 'ProjectsStack', screen: 'CalendarScreen' }));
    } catch (error) {
      logError(error);
      const refusal = refusalOf(error);
      if (refusal) showSnackbar({ type: 'error', message: <ParsedText color="white">{refusal}</ParsedText>, timeout: REFUSAL_TIMEOUT });
      else showSnackbar({ type: 'error', message: t('generalError') });
    }
  };

  const handleSendRequest = () => {
    closeModal();
    const broken = project.chargeType === 'HOURLY' && validateHourlyProject(project, t);
    if (broken) {
      showAlert({ title: broken.title ?? 'Warning', message: broken.message, buttons: [{ id: 'ok', label: t('ok').toUpperCase() }] });
      return;
    }
    whileSending(send);
  };

  const dispatchMarkAsCompleted = () => {
    const isChanged = minutesBetween(finishedAt, capturedFinishedAt) !== 0 || isStartChanged(project);
    if (isChanged && !project.changeReason) return navigate('AssignmentEditReasonScreen');
    if (!areFinishAndStartTimeValid()) return;
    const spent = minutesBetween(startedAt, finishedAt);
    openModal({
      icon: 'info',
      title: t('completeProjectModal.title'),
      description: t('completeProjectModal.text', {
        hoursSpent: Math.floor(spent / 60),
        minutesSpent: spent - Math.floor(spent / 60) * 60,
      }),
      vertical: true,
      buttons: [
        { label: t('complete'), textProps: { color: 'main' }, testId: 'complete-project-confirm', action: handleSendRequest },
        { label: t('cancel'), textProps: { color: 'gray' }, action: closeModal },
      ],
    });
  };

  return { isSending, errors, dispatchMarkAsCompleted };
}
