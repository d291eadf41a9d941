import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { popTo, type RouteName } from '../utils/navigation';
import { unsavedForms } from '../utils/unsavedForm';

/**
 * For what closes a screen by itself, once a request is through or the cleaner gives up what they have typed: takes the screen off its
 * stack, also from under another one that has opened meanwhile. Then `leadOn` follows, but only from where the cleaner has waited, and
 * past no other form with something typed that covers the tabs: else they stay where they are by now. Gives whether they may be led on.
 * The name of a screen leads back to it as `popTo` does. `screens` counts also those beneath that end with this one.
 */
export function useCloseScreen(screens = 1) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return (leadOn?: RouteName | (() => void)): boolean => {
    unsavedForms.letGo(key);
    const isInFront = navigation.isFocused();
    if (isInFront && typeof leadOn === 'string') {
      popTo(leadOn);
      return true;
    }
    const { key: stack, routes = [] } = navigation.getState() ?? {};
    // Within a tab the way on closes no form.
    const covers = routes[0]?.name === 'MainTabNavigator' ? routes.slice(1) : [];
    const mayLeadOn = isInFront && !covers.some((route) => unsavedForms.has(route.key));
    navigation.dispatch({ ...StackActions.pop(screens), source: key, target: stack });
    if (mayLeadOn && typeof leadOn === 'function') leadOn();
    return mayLeadOn;
  };
}
