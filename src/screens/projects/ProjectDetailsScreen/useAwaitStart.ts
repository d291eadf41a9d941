import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { refreshAssignment } from '../../../actions/projects';
import { useAppDispatch } from '../../../reducers/store';
import { logError } from '../../../utils/logError';

const MINUTE = 60_000;

/** Only the platform knows from when on a job may begin: while the cleaner waits for that, its record is read each minute. */
export function useAwaitStart(assignmentId: number | null, isWaiting: boolean) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const refresh = useEffectEvent(() => {
    if (assignmentId && navigation.isFocused()) dispatch(refreshAssignment(assignmentId)).catch(logError);
  });
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setInterval(() => refresh(), MINUTE);
    return () => clearInterval(timer);
  }, [isWaiting]);
}
