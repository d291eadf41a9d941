import { useLeaveQuestion } from '../../../hooks/useLeaveQuestion';
import { useT } from '../../../hooks/useT';
import { useAppSelector } from '../../../reducers/store';
import { deviceEvents } from '../../../utils/deviceEvents';
import { unsavedForms } from '../../../utils/unsavedForm';
import { unsentMedia } from '../../../utils/unsentMedia';

/** Logs out. Where something typed or photographed would go with the session, the cleaner is asked first. */
export function useAskToLogOut() {
  const t = useT();
  const ask = useLeaveQuestion();
  const isWriting = useAppSelector(({ messages }) => messages.uploads.length > 0 || Object.values(messages.drafts).some(Boolean));

  return () => {
    const logOut = () => deviceEvents.emit('onLogout');
    if (isWriting || unsavedForms.areAny() || unsentMedia.areLostByLogOut()) ask(logOut, t('cancel'));
    else logOut();
  };
}
