import { startLogOut } from '../../../actions/unsavedWork';
import { useLeaveQuestion } from '../../../hooks/useLeaveQuestion';
import { useLostByLogOut } from '../../../hooks/useLostByLogOut';
import { useT } from '../../../hooks/useT';
import { useAppDispatch } from '../../../reducers/store';

/** Logs out. Where something would go with that, the cleaner is asked first. */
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
