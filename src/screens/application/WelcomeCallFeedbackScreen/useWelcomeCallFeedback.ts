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

/** A link leads here too, maybe long after the feedback was given; it may name a rating. */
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
      // A link may have named a newer one.
      setValue('feedback', rating || feedback, { shouldDirty: true });
      setValue('experience', experience, { shouldDirty: true });
    },
  });

  /** The form doesn't stay behind in the marketplace's tab, and the home screen doesn't open it again as long as the store says no. */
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
    // Sent from here a moment ago, or left.
    if (!navigation.isFocused()) return;
    showSnackbar({ type: 'error', message: t('welcomeCallFeedbackModal.errorMessage') });
    leave();
  });

  const handleRemindMeLater = async () => {
    setIsLeaving(true);
    const isPutOff = await remindLaterOfWelcomeCallFeedback().then(() => true, logError);
    // After a failure a newer record would only open the form again.
    if (isPutOff) dispatch(refreshContractorQuietly());
    leave();
  };
  const submit = handleSubmit(async ({ feedback, experience }) => {
    const send = () => sendWelcomeCallFeedback(Number(feedback), experience);
    if (!(await sendOnce('welcome call feedback', send, hasSentWelcomeCallFeedback, [feedback, experience]).catch(logError))) {
      showSnackbar({ type: 'error', message: t('errors.unableReceiveFeedback') });
      // All that was typed stays, and so does a way out.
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
