import { useNavigation } from '@react-navigation/native';
import { useCloseScreen } from '../../hooks/useCloseScreen';
import { navigate } from '../../utils/navigation';

/**
 * Returns a function to call after saving. It continues with `go`, where the cleaner was heading, or opens the settings overview. A cleaner
 * who has already left stays where they are.
 */
export function useSettingsExit() {
  const navigation = useNavigation();
  const close = useCloseScreen();
  return (go?: () => void) => {
    if (go && navigation.isFocused()) go();
    else close(() => navigate('NotificationsSettingsScreen'));
  };
}
