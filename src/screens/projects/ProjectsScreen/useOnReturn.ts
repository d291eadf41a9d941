import { useNavigation } from '@react-navigation/native';
import { useAppState } from '../../../hooks/useAppState';
import { useOnFocus } from '../../../hooks/useOnFocus';

/**
 * Runs when the cleaner comes back to the lists, be it from another screen or with the whole app: meanwhile a host may have moved a
 * project or called it off, and the push message about it may never have reached the app.
 */
export function useOnReturn(refresh: () => void) {
  const navigation = useNavigation();
  useOnFocus(refresh);
  useAppState({
    onAppStateActive: () => {
      if (navigation.isFocused()) refresh();
    },
  });
}
