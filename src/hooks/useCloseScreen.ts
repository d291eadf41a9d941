import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { unsavedForms } from '../utils/unsavedForm';

/**
 * For what closes a screen by itself, once a request is through or the cleaner gives up what they have typed: takes the screen off its
 * stack, also from under another one that has opened meanwhile. Then `leadOn` follows, but only from where the cleaner has waited: else
 * they stay where they are by now. Gives whether they have waited.
 */
export function useCloseScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return (leadOn?: () => void): boolean => {
    const isInFront = navigation.isFocused();
    unsavedForms.letGo(key);
    navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
    if (isInFront) leadOn?.();
    return isInFront;
  };
}
