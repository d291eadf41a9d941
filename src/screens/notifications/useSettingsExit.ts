import { useNavigation } from '@react-navigation/native';
import { useCloseScreen } from '../../hooks/useCloseScreen';
import { navigate } from '../../utils/navigation';

/** The way out once settings are saved: where the cleaner was about to go, else back to the hub. Whoever has left meanwhile stays there. */
export function useSettingsExit() {
  const navigation = useNavigation();
  const close = useCloseScreen();
  return (go?: () => void) => {
    if (go && navigation.isFocused()) go();
    else close(() => navigate('NotificationsSettingsScreen'));
  };
}
