import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { isSame } from './changes';
import { logError } from './logError';
import { unsavedForms } from './unsavedForm';

/** Every screen and navigator, with its parameters. */
export type Routes = ReactNavigation.RootParamList;

export type RouteName = keyof Routes;
export type StackName = Extract<RouteName, `${string}Stack`>;

/** A screen and the stack that contains it. */
export type ScreenRoute<Name extends RouteName = RouteName> = { stack: StackName; screen: Name };
/** Parameters from a push message or link, which may hold anything. */
export type ScreenParams = Readonly<Record<string, unknown>>;
/** The parameters may be left out only if all of the screen's are optional. */
type Opening<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name], options?: { keepParams?: boolean }]
  : [params: Routes[Name]];
type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];

/** Gives code outside React components access to the navigation. */
export const navigationRef = createNavigationContainerRef();
export const isReadyRef = { current: false };

export let currentScreen: string | undefined;
export let prevScreen: string | undefined;

/** The `getId` functions of routes that may have several screens in a stack, e.g. one for each offer. By route name. */
export const screenIds = new Map<string, (route: { params?: object }) => string | undefined>();

/** Screens without a form. They can be covered or closed without losing anything. */
const overviews = ['CalendarScreen', 'ProjectDetailsScreen'];

/**
 * Opens a screen, or returns to it if its stack already contains it. Works in and outside components. The screen's name is enough within
 * the same tab and for screens that cover the tabs. With `{ stack, screen }` it opens from anywhere, above the stack's first screen and
 * above a job, bid or form that is open there.
 */
export function navigate<Name extends RouteName>(to: Name | ScreenRoute<Name>, ...opening: Opening<Name>): void;
export function navigate(to: RouteName | ScreenRoute, params?: object, { keepParams = false } = {}) {
  if (!isReadyRef.current) return;
  const merge = keepParams;
  if (typeof to !== 'string') {
    const routes = routesOf(to.stack);
    const coversJob = overviews.includes(to.screen) && routes.some(({ name }) => !overviews.includes(name));
    const pop =
      !holdsForm(routesAbove(to.screen, routes, params)) && !(params && (coversJob || to.screen === 'MarketplaceOfferDetailsScreen'));
    const action = CommonActions.navigate(to.stack, { screen: to.screen, params, initial: false, pop, merge });
    // Opening a tab closes the screens that cover the tabs.
    const [, ...covers] = to.stack === 'LoggedStack' ? [] : routesOf('LoggedStack');
    unsavedForms.leave(covers.map(({ key }) => key).reverse(), () => navigationRef.current?.dispatch(action));
    return;
  }
  const covered = findCovered(to, params);
  // The focused screen is left out, because it asks about unsaved changes itself.
  const pop = !covered && !holdsForm(routesAbove(to, routesInFront(rootState()), params).slice(0, -1));
  const action = covered?.canReturn ? StackActions.pop(covered.depth) : CommonActions.navigate(to, params, { pop, merge });
  navigationRef.current?.dispatch(action);
}

/**
 * Goes back to an earlier screen, or just one screen if a form with unsaved changes lies in between. If the stack doesn't contain the
 * target, replaces the current screen with it.
 */
export function popTo<Name extends RouteName>(to: Name, params?: Routes[Name]) {
  const [, ...above] = routesAbove(to, routesInFront(rootState())).reverse();
  if (holdsForm(above)) goBack();
  else navigationRef.current?.dispatch(StackActions.popTo(to, params));
}

/** Returns the routes that close when going back to a screen, or none if the stack doesn't contain it. */
function routesAbove(name: string, routes: readonly Route[], params?: object) {
  const idOf = screenIds.get(name);
  const place = routes.findLastIndex((route) => route.name === name && idOf?.(route) === idOf?.({ params }));
  return place < 0 ? [] : routes.slice(place + 1);
}

const holdsForm = (routes: readonly Route[]) => routes.some(({ key }) => unsavedForms.has(key));

/**
 * Finds a screen that is covered by a project opened later. If that is the same project, and the screen already has the new parameters,
 * `navigate` returns to the covered screens as they were left; otherwise it opens new ones.
 */
function findCovered(name: RouteName, params: object = {}) {
  const routes = routesInFront(rootState());
  const names = routes.map((route) => route.name);
  const place = names.lastIndexOf(name);
  const cover = names.findIndex((other, index) => index > place && overviews.includes(other));
  // The stack's first screen doesn't belong to a project.
  if (place <= 0 || cover < 0) return undefined;
  const [own, open] = [names.lastIndexOf('ProjectDetailsScreen', place), names.lastIndexOf('ProjectDetailsScreen')];
  const isCoveredByOverviews = names.slice(cover).every((other) => overviews.includes(other));
  const known: ScreenParams = { ...routes[place]?.params };
  const hasParams = Object.entries(params).every(([key, value]) => isSame(value, known[key]));
  return { canReturn: hasParams && isCoveredByOverviews && isSameProject(routes[own], routes[open]), depth: routes.length - cover };
}

/** Some routes to the details have a `projectId`, others only an `itemId`: the id of the assignment or offer. */
function isSameProject(...details: (Route | undefined)[]): boolean {
  const [one = {}, other = {}] = details.map((route) => route?.params as ScreenParams | undefined);
  const name = one.projectId && other.projectId ? 'projectId' : 'itemId';
  return Boolean(one[name]) && String(one[name]) === String(other[name]);
}

/**
 * Handles a press on a tab in which a push message or link has opened a screen above others: shows the tab's first screen and keeps the
 * others beneath, because they may hold typed text. A focused form stays. Returns false if there was nothing to handle.
 */
export function openFirstScreenOver(stack: string): boolean {
  const routes = routesOf(stack);
  const names = routes.map(({ name }) => name);
  const [first = ''] = names;
  const isOverview = (name = '') => name === first || overviews.includes(name);
  // Index 0 is left out, because the first screen never closes.
  const form = routes.findLastIndex(({ key }, index) => index > 0 && unsavedForms.has(key));
  if (form > 0 && form === routes.length - 1) return true;
  const aboveJob = names.findLastIndex((name, index) => index > 0 && isOverview(name) && !isOverview(names[index - 1]));
  const cover = Math.max(aboveJob, form + 1);
  if (cover <= 0) return false;
  const open = names.indexOf(first, cover);
  const openAnew = isOverview(names.at(-1)) ? StackActions.replace : StackActions.push;
  navigationRef.current?.dispatch(open < 0 ? openAnew(first) : StackActions.pop(names.length - 1 - open));
  return true;
}

const rootState = (): State => navigationRef.current?.getRootState() ?? { routes: [] };

const routesOf = (stack: string, { routes }: State = rootState()): Route[] =>
  routes.flatMap(({ name, state }) => (state ? (name === stack ? state.routes : routesOf(stack, state)) : []));

function routesInFront(state: State): State['routes'] {
  const route = state.routes[state.index ?? state.routes.length - 1];
  return route?.state ? routesInFront(route.state) : state.routes;
}

/** Handles navigation to a missing tab by showing the tabs, because a cleaner has either a marketplace tab or a payments tab. */
export function endOnTabs({ type, payload = {} }: Readonly<NavigationAction>) {
  const name = 'name' in payload && payload.name;
  if (name === 'MarketplaceStack' || name === 'PaymentStack') navigate('MainTabNavigator');
  else if (name) logError(new Error(`No screen for ${type} ${name}`));
}

/** Returns whether there was a screen to go back to. */
export function goBack(): boolean {
  const canGoBack = navigationRef.current?.canGoBack() ?? false;
  if (canGoBack) navigationRef.current?.goBack();
  return canGoBack;
}

/** Switches between the log-in and the logged-in app. Closes all screens without asking about unsaved changes. */
export function replace<Name extends StackName>(name: Name, params?: Routes[Name]) {
  unsavedForms.letAllGo();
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
