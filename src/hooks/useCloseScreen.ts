import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * For what closes a screen by itself once a request is through: takes the screen off its stack, also from under another one that has
 * opened meanwhile. When the cleaner has closed it already nothing happens; `goBack` would close whatever is in front.
 */
export function useCloseScreen() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
}
