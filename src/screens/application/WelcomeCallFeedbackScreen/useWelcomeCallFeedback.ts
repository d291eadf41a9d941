import { zodResolver } from '@hookform/resolvers/zod';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';
import { refreshContractorQuietly } from '../../../actions/contractor';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { useMountEffect } from '../../../hooks/useMountEffect';
import { useOnFocus } from '../../../hooks/useOnFocus';
import { useT } from '../../../hooks/useT';
import { useUnsavedChangesGuard } from '../../../hooks/useUnsavedChangesGuard';
import { updateIsAcceptingWelcomeCallFeedback } from '../../../reducers/contractor';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import {
  canRemindLaterOfWelcomeCallFeedback,
  hasSentWelcomeCallFeedback,
  remindLaterOfWelcomeCallFeedback,
  sendWelcomeCallFeedback,
} from '../../../services/welcomeCallFeedback';
import { logError } from '../../../utils/logError';
import { navigate } from '../../../utils/navigation';
import { sendOnce } from '../../../utils/sendOnce';
import { showSnackbar } from '../../../utils/snackbar';
import { type FeedbackForm, feedbackDraft, feedbackRules, ratingOf } from './feedbackForm';

/** Parameters of a link, which may contain a rating. It may be opened long after the feedback was sent. */
export type FeedbackParams = { deeplink?: boolean; selected_face?: string };

export function useWelcomeCallFeedback(params: FeedbackParams = {}) {
  const t = useT();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const close = useCloseScreen();
  const isAccepting = useAppSelector((state) => state.contractor.isAcceptingWelcomeCallFeedback);
  const [isChecking, setIsChecking] = useState(true);
  const [isLeaving, setIsLeaving] = useState(false);
  const [canRemindLater, setCanRemindLater] = useState(false);
  const { control, getValues, setValue, handleSubmit, formState } = useForm<FeedbackForm>({
    resolver: zodResolver(feedbackRules),
    defaultValues: { feedback: '', experience: '' },
  });

  const rating = ratingOf(params.selected_face);
  useEffect(() => {
    if (rating) setValue('feedback', rating);
  }, [rating, setValue]);

  useUnsavedChangesGuard(formState.isDirty, {
    name: 'call_feedback',
    schema: feedbackDraft,
    read: getValues,
    restore: ({ feedback, experience }) => {
      // A rating from a link is newer than the draft.
      setValue('feedback', rating || feedback, { shouldDirty: true });
      setValue('experience', experience, { shouldDirty: true });
    },
  });

  /**
   * Closes the form, so that it doesn't stay in the marketplace tab, and updates the store, so that the home screen doesn't open it again.
   */
  const leave = () => {
    dispatch(updateIsAcceptingWelcomeCallFeedback(false));
    close(() => navigate({ stack: 'HomeStack', screen: 'HomeScreen' }));
  };

  const checkReminder = async () => {
    setCanRemindLater((await canRemindLaterOfWelcomeCallFeedback().catch(logError)) ?? false);
    setIsChecking(false);
  };
  useMountEffect(() => void checkReminder());
  useOnFocus(async () => {
    if (!params.deeplink) return;
    if (isAccepting && !(await hasSentWelcomeCallFeedback().catch(logError))) return;
    // The cleaner may have sent the feedback or left while the server was being asked.
    if (!navigation.isFocused()) return;
    showSnackbar({ type: 'error', message: t('welcomeCallFeedbackModal.errorMessage') });
    leave();
  });

  const handleRemindMeLater = async () => {
    setIsLeaving(true);
    const isPutOff = await remindLaterOfWelcomeCallFeedback().then(() => true, logError);
    // After a failure, a refreshed record would open the form again.
    if (isPutOff) dispatch(refreshContractorQuietly());
    leave();
  };
  const submit = handleSubmit(async ({ feedback, experience }) => {
    const send = () => sendWelcomeCallFeedback(Number(feedback), experience);
    if (!(await sendOnce('welcome call feedback', send, hasSentWelcomeCallFeedback, [feedback, experience]).catch(logError))) {
      showSnackbar({ type: 'error', message: t('errors.unableReceiveFeedback') });
      // Keep the typed text, but let the cleaner leave with "Remind me later".
      return setCanRemindLater(true);
    }
    showSnackbar({ type: 'success', message: t('successMessages.providingFeedback') });
    dispatch(refreshContractorQuietly());
    leave();
  });

  return {
    control,
    loading: isChecking || isLeaving || formState.isSubmitting,
    showButtonRemindMeLater: canRemindLater,
    handleRemindMeLater,
    submit,
  };
}
