import { useNavigation } from '@react-navigation/native';
import { refreshOpenProject } from '../../../actions/projects';
import { useOnComeback } from '../../../hooks/useOnComeback';
import { useAppDispatch } from '../../../reducers/store';

/**
 * Reads the open job or offer again when the app comes back to its details. The host may have changed it meanwhile, or the job have begun on
 * another phone: to begin it once more would take the time since then away. Gives the way to read it at other times.
 */
export function useJobRefresh(): () => void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const refresh = () => {
    if (navigation.isFocused()) dispatch(refreshOpenProject());
  };
  useOnComeback(refresh);
  return refresh;
}
