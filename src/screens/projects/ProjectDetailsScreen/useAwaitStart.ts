import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { refreshAssignment } from '../../../actions/projects';
import { useAppState } from '../../../hooks/useAppState';
import { useAppDispatch } from '../../../reducers/store';
import { logError } from '../../../utils/logError';

const MINUTE = 60_000;

/**
 * Only the platform knows from when on a job may begin: while the cleaner waits for that, its record is read each minute. It is read, too,
 * when the app comes back: the job may have begun on another phone meanwhile, and a second start would take the time since then away.
 */
export function useAwaitStart(assignmentId: number | null, isWaiting: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const refresh = () => {
    if (assignmentId && navigation.isFocused()) dispatch(refreshAssignment(assignmentId)).catch(logError);
  };
  useAppState({ onAppStateActive: refresh });
  const refreshNow = useEffectEvent(refresh);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => refreshNow(), MINUTE);
    return () => clearInterval(timer);
  }, [isWaiting]);
}
