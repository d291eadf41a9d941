import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { logError } from './logError';

/** A screen inside the stack or tab that holds it. */
export type ScreenRoute = { stack: string; screen: string };
export type ScreenParams = Readonly<Record<string, unknown>>;

/** Every name that a screen can be opened by. */
export type RouteName = keyof ReactNavigation.RootParamList;
type State = NavigationState | PartialState<NavigationState>;

/** Moves between screens for code outside them, and knows which one shows. */
export const navigationRef = createNavigationContainerRef();
export const isReadyRef = { current: false };

export let currentScreen: string | undefined;
export let prevScreen: string | undefined;

/**
 * Leads to a screen, for code in and outside screens: back to it where its stack holds it already, else to a new one.
 * Its name is enough within the same tab and for the screens that cover the tabs. With its stack it opens from anywhere,
 * over that stack's first screen.
 */
export function navigate(to: RouteName | ScreenRoute, params?: ScreenParams, { keepParams = false } = {}) {
  if (!isReadyRef.current) return;
  const merge = keepParams;
  const action =
    typeof to === 'string'
      ? CommonActions.navigate(to, params, { pop: !belongsToOtherProject(to), merge })
      : CommonActions.navigate(to.stack, { screen: to.screen, params, initial: false, pop: true, merge });
  navigationRef.current?.dispatch(action);
}

/** What lies beneath a project's details, but for the stack's first screen, is about the project that was open before. */
function belongsToOtherProject(name: RouteName): boolean {
  const names = routesInFront(navigationRef.current?.getRootState() ?? { routes: [] }).map((route) => route.name);
  const place = names.lastIndexOf(name);
  return place > 0 && place < names.lastIndexOf('ProjectDetailsScreen');
}

function routesInFront(state: State): State['routes'] {
  const route = state.routes[state.index ?? state.routes.length - 1];
  return route?.state ? routesInFront(route.state) : state.routes;
}

/** Some cleaners have no marketplace tab, the others no payments tab: what leads there ends on the tabs that they have. */
export function endOnTabs({ type, payload = {} }: Readonly<NavigationAction>) {
  const name = 'name' in payload && payload.name;
  if (name === 'MarketplaceStack' || name === 'PaymentStack') navigate('MainTabNavigator');
  else if (name) logError(new Error(`No screen for ${type} ${name}`));
}

/** Gives whether there was a screen to go back to. */
export function goBack(): boolean {
  const canGoBack = navigationRef.current?.canGoBack() ?? false;
  if (canGoBack) navigationRef.current?.goBack();
  return canGoBack;
}

export function replace(name: string, params: ScreenParams = {}) {
  navigationRef.current?.dispatch(StackActions.replace(name, params));
}

export function getActiveRouteName(state: State): string {
  const route = state.routes[state.index ?? state.routes.length - 1];
  return route?.state ? getActiveRouteName(route.state) : (route?.name ?? '');
}

export function setCurrentNavigationState(state: State | undefined) {
  if (!state) return;
  const name = getActiveRouteName(state);
  if (name === currentScreen) return;
  prevScreen = currentScreen;
  currentScreen = name;
}

export const getCurrentNavigationRoutes = () => ({ prevScreen, currentScreen });
