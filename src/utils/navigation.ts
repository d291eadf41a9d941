import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';

/** A screen inside the stack or tab that holds it. */
export type ScreenRoute = { stack: string; screen: string };
export type ScreenParams = Readonly<Record<string, unknown>>;

type State = NavigationState | PartialState<NavigationState>;

/** Moves between screens for code outside them, and knows which one shows. */
export const navigationRef = createNavigationContainerRef();
export const isReadyRef = { current: false };

export let currentScreen: string | undefined;
export let prevScreen: string | undefined;

/** Opens the screen over its stack's first one, to which Back then leads; returns to it where the stack holds it already. */
export function navigate({ stack, screen }: ScreenRoute, params: ScreenParams = {}) {
  if (!isReadyRef.current) return;
  navigationRef.current?.dispatch(CommonActions.navigate(stack, { screen, params, initial: false, pop: true }));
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
