import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  StackActions,
} from '@react-navigation/native';
import { logError } from './logError';
import { unsavedForms } from './unsavedForm';

/** Every screen and navigator, with what it is opened with. */
export type Routes = ReactNavigation.RootParamList;

/** Every name that a screen can be opened by. */
export type RouteName = keyof Routes;
export type StackName = Extract<RouteName, `${string}Stack`>;

/** A screen inside the stack or tab that holds it: a certain one, or any that a push message or link may name. */
export type ScreenRoute<Name extends RouteName = RouteName> = { stack: StackName; screen: Name };
/** What a push message or link brings along: anything. */
export type ScreenParams = Readonly<Record<string, unknown>>;
/** Only a screen that can do without its parameters opens without them. */
type Opening<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name], options?: { keepParams?: boolean }]
  : [params: Routes[Name]];
type State = NavigationState | PartialState<NavigationState>;
type Route = State['routes'][number];

/** Moves between screens for code outside them, and knows which one shows. */
export const navigationRef = createNavigationContainerRef();
export const isReadyRef = { current: false };

export let currentScreen: string | undefined;
export let prevScreen: string | undefined;

/** What tells apart the screens of one name, by that name, where each thing has a screen of its own. */
export const screenIds = new Map<string, (route: { params?: object }) => string | undefined>();

/** Nothing is typed in them. */
const overviews = ['CalendarScreen', 'ProjectDetailsScreen'];

/**
 * Leads to a screen, for code in and outside screens: back to it where its stack holds it already, else to a new one.
 * Its name is enough within the same tab and for the screens that cover the tabs. With its stack it opens from anywhere,
 * over that stack's first screen; what it names also over the job, bid or form that the cleaner is at.
 */
export function navigate<Name extends RouteName>(to: Name | ScreenRoute<Name>, ...opening: Opening<Name>): void;
export function navigate(to: RouteName | ScreenRoute, params?: object, { keepParams = false } = {}) {
  if (!isReadyRef.current) return;
  const merge = keepParams;
  if (typeof to !== 'string') {
    const routes = routesOf(to.stack);
    const isAtJob = overviews.includes(to.screen) && routes.some(({ name }) => !overviews.includes(name));
    const pop =
      !holdsForm(routesAbove(to.screen, routes, params)) && !(params && (isAtJob || to.screen === 'MarketplaceOfferDetailsScreen'));
    const action = CommonActions.navigate(to.stack, { screen: to.screen, params, initial: false, pop, merge });
    // What covers the tabs closes on the way to one.
    const [, ...covers] = to.stack === 'LoggedStack' ? [] : routesOf('LoggedStack');
    unsavedForms.leave(covers.map(({ key }) => key).reverse(), () => navigationRef.current?.dispatch(action));
    return;
  }
  const covered = findCovered(to);
  // The screen in front asks by itself.
  const pop = !covered && !holdsForm(routesAbove(to, routesInFront(rootState()), params).slice(0, -1));
  const action = covered?.isSameProject ? StackActions.pop(covered.depth) : CommonActions.navigate(to, params, { pop, merge });
  navigationRef.current?.dispatch(action);
}

/**
 * For an arrow that leads past the screen before: to a form with something typed it only returns.
 * Where the stack doesn't hold the wanted screen, that one takes this one's place.
 */
export function popTo<Name extends RouteName>(to: Name, params?: Routes[Name]) {
  const [, ...above] = routesAbove(to, routesInFront(rootState())).reverse();
  if (holdsForm(above)) goBack();
  else navigationRef.current?.dispatch(StackActions.popTo(to, params));
}

/** What closes on the way back to a screen; nothing where the stack doesn't hold it. */
function routesAbove(name: string, routes: readonly Route[], params?: object) {
  const idOf = screenIds.get(name);
  const place = routes.findLastIndex((route) => route.name === name && idOf?.(route) === idOf?.({ params }));
  return place < 0 ? [] : routes.slice(place + 1);
}

const holdsForm = (routes: readonly Route[]) => routes.some(({ key }) => unsavedForms.has(key));

/**
 * Looks for a screen that other projects, or the same one again, have been opened over. Those of the same project are
 * gone back to as they were left, with what lies above them; another project gets screens of its own.
 */
function findCovered(name: RouteName) {
  const routes = routesInFront(rootState());
  const names = routes.map((route) => route.name);
  const place = names.lastIndexOf(name);
  const cover = names.findIndex((other, index) => index > place && overviews.includes(other));
  // The stack's first screen belongs to no project.
  if (place <= 0 || cover < 0) return undefined;
  const [own, open] = [names.lastIndexOf('ProjectDetailsScreen', place), names.lastIndexOf('ProjectDetailsScreen')];
  const isLeftBehind = names.slice(cover).every((other) => overviews.includes(other));
  return { isSameProject: isLeftBehind && isSameProject(routes[own], routes[open]), depth: routes.length - cover };
}

/** Some ways to the details name the project, others only the cleaner's part in it. */
function isSameProject(...details: (Route | undefined)[]): boolean {
  const [one = {}, other = {}] = details.map((route) => route?.params as ScreenParams | undefined);
  const name = one.projectId && other.projectId ? 'projectId' : 'itemId';
  return Boolean(one[name]) && String(one[name]) === String(other[name]);
}

/**
 * Leads to a tab's first screen when something has been opened over others there: they stay beneath, as somebody may have typed in
 * them. A form in front stays there. Gives whether that was so.
 */
export function openFirstScreenOver(stack: string): boolean {
  const routes = routesOf(stack);
  const names = routes.map(({ name }) => name);
  const [first = ''] = names;
  const isOverview = (name = '') => name === first || overviews.includes(name);
  // The first one stays anyway.
  const form = routes.findLastIndex(({ key }, index) => index > 0 && unsavedForms.has(key));
  if (form > 0 && form === routes.length - 1) return true;
  const left = names.findLastIndex((name, index) => index > 0 && isOverview(name) && !isOverview(names[index - 1]));
  const cover = Math.max(left, form + 1);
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

/** Between the log-in and the logged-in app: all screens of the one go, whatever they hold. */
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
