import { useNavigation } from '@react-navigation/native';
import { useCloseScreen } from '../../hooks/useCloseScreen';
import { navigate } from '../../utils/navigation';

/**
 * Returns a function to call after saving. It calls `go`, the navigation that the form has stopped, or opens the settings overview, unless
 * the cleaner has already left.
 */
export function useSettingsExit() {
  const navigation = useNavigation();
  const close = useCloseScreen();
  return (go?: () => void) => {
    if (go && navigation.isFocused()) go();
    else close(() => navigate('NotificationsSettingsScreen'));
  };
}
