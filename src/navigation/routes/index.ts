import type { fullModalGroups } from './fullModals';
import type { loginRoutes } from './login';
import type { TabName, tabStacks } from './tabs';

/** Every name that a screen can be opened by. */
type RouteName =
  | 'AuthStack'
  | 'LoggedStack'
  | TabName
  | (typeof loginRoutes)[number]['name']
  | (typeof fullModalGroups)[number]['routes'][number]['name']
  | (typeof tabStacks)[TabName]['routes'][number]['name'];

type Routes = { [Name in RouteName]: object | undefined };

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
