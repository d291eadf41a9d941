import { useNavigation } from '@react-navigation/native';
import { followHost } from '../actions/projects';
import { useAppDispatch } from '../reducers/store';
import { useAppState } from './useAppState';

/**
 * For the screens of the open job or offer: reads its record again when the app comes back to them. The host may have changed it meanwhile,
 * or the job have begun or ended on another phone: to begin it once more would take the time since then away. Gives the way to read it at
 * other times.
 */
export function useJobRefresh(isOpen: boolean): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const refresh = () => {
    if (isOpen && navigation.isFocused()) dispatch(followHost());
  };
  useAppState({ onAppStateActive: refresh });
  return refresh;
}
