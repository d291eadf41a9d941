import { useNavigation } from '@react-navigation/native';
import { navigate } from '../../utils/navigation';

/** The way back once something is saved. Whoever has left meanwhile stays where they are. */
export function useReturnToHub() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigate('NotificationsSettingsScreen');
  };
}
