import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { popTo, type RouteName } from '../utils/navigation';
import { unsavedForms } from '../utils/unsavedForm';

/**
 * Returns a function that closes the screen, even if another one covers it. Then it calls `leadOn`, or goes back to the screen of that
 * name, unless the cleaner has left or an unsaved form is in the way. The result says whether a callback may follow. `screens` is the
 * number of screens to close, from this one down.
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
    // `leadOn` may open a tab, which closes the screens above the tabs, but no form within a tab.
    const covers = routes[0]?.name === 'MainTabNavigator' ? routes.slice(1) : [];
    const mayLeadOn = isInFront && !covers.some((route) => unsavedForms.has(route.key));
    navigation.dispatch({ ...StackActions.pop(screens), source: key, target: stack });
    if (mayLeadOn && typeof leadOn === 'function') leadOn();
    return mayLeadOn;
  };
}
