import { startLogOut } from '../../../actions/unsavedWork';
import { useLeaveQuestion } from '../../../hooks/useLeaveQuestion';
import { useLostByLogOut } from '../../../hooks/useLostByLogOut';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';

/** Returns a function that logs out, and asks first if unsaved work would be lost. */
export function useAskToLogOut() {
  const t = useT();
  const ask = useLeaveQuestion();
  const dispatch = useAppDispatch();
  const isAnythingLost = useLostByLogOut();

  return () => {
    const logOut = () => dispatch(startLogOut());
    if (isAnythingLost()) ask(logOut, t('cancel'));
    else logOut();
  };
}
