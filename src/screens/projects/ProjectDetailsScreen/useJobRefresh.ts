import { useNavigation } from '@react-navigation/native';
import { refreshOpenProject } from '../../../actions/projects';
import { useOnComeback } from '../../../hooks/useOnComeback';
import { useAppDispatch } from '../../../reducers/store';

/**
 * Reloads the open job or offer when the app becomes active or the device is online again. The host may have changed it, or another phone
 * may have started it: a second start would delete the time worked since then. Returns a function that reloads it at other times.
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
