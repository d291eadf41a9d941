import { useLeaveQuestion } from '../../../hooks/useLeaveQuestion';
import { useT } from '../../../hooks/useT';
import { useAppDispatch, useAppSelector } from '../../../reducers/store';
import { giveUpWork, hasUnsavedWork } from '../../../reducers/unsavedWork';
import { deviceEvents } from '../../../utils/deviceEvents';
import { unsavedForms } from '../../../utils/unsavedForm';
import { unsentMedia } from '../../../utils/unsentMedia';

/** Logs out. Where something typed or photographed would go with the session, the cleaner is asked first. */
export function useAskToLogOut() {
  const t = useT();
  const ask = useLeaveQuestion();
  const dispatch = useAppDispatch();
  const isWorkLost = useAppSelector(hasUnsavedWork);

  return () => {
    const logOut = () => {
      dispatch(giveUpWork());
      deviceEvents.emit('onLogout');
    };
    if (isWorkLost || unsavedForms.areAny() || unsentMedia.areLostByLogOut()) ask(logOut, t('cancel'));
    else logOut();
  };
}
