import { useNavigation } from '@react-navigation/native';
import { refreshAssignment } from '../actions/projects';
import { useAppDispatch } from '../reducers/store';
import { logError } from '../utils/logError';
import { useAppState } from './useAppState';

/**
 * For the screens of an open job: reads its record again when the app comes back to them, as the job may have begun or ended on another
 * phone meanwhile. To begin it once more would take the time since then away. Gives the way to read it at other times.
 */
export function useJobRefresh(assignmentId: number | null | undefined | false): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const refresh = () => {
    if (assignmentId && navigation.isFocused()) dispatch(refreshAssignment(assignmentId)).catch(logError);
  };
  useAppState({ onAppStateActive: refresh });
  return refresh;
}
