/*
 * Runs the navigation helpers against real navigators with empty screens. Each test opens screens
 * with `go`, then compares what `places` reads from the root state: the path to the focused
 * screen, its parameters and the number of screens in its navigator. That number shows whether a
 * screen was reused, moved or added. The unsaved forms and the current routes live in modules, so
 * they outlast a single test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import {
  endOnTabs,
  getCurrentNavigationRoutes,
  goBack,
  isReadyRef,
  navigate,
  navigationRef,
  openFirstScreenOver,
  popTo,
  screenIds,
  setCurrentNavigationState,
} from './navigation';
import { unsavedForms } from './unsavedForm';

const Stack = createStackNavigator();
const Nothing = () => null;
/**
 * The same function serves the navigator's `getId` and `screenIds`, so both derive the same id
 * from the same home.
 */
const priceOf = ({ params }: { params?: object }) => String((params as { homeId?: number })?.homeId);
screenIds.set('PriceChangeScreen', priceOf);

const ProjectsStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="CalendarScreen" component={Nothing} />
    <Stack.Screen name="ProjectDetailsScreen" component={Nothing} />
    <Stack.Screen name="EditProjectScreen" component={Nothing} />
    <Stack.Screen name="PaymentRequestScreen" component={Nothing} />
    <Stack.Screen name="PaymentRequestDetailsScreen" component={Nothing} />
    <Stack.Screen name="PriceChangeScreen" component={Nothing} getId={priceOf} />
  </Stack.Navigator>
);
/**
 * The tabs are a stack here too. There is no "MarketplaceStack" among them, which the test of a
 * missing tab relies on.
 */
const Tabs = () => (
  <Stack.Navigator>
    <Stack.Screen name="HomeStack" component={Nothing} />
    <Stack.Screen name="ProjectsStack" component={ProjectsStack} />
  </Stack.Navigator>
);

/**
 * `getId` tells offers apart by their request, so opening the same request again finds its
 * existing screen.
 */
const LoggedStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="Tabs" component={Nothing} />
    <Stack.Screen
      name="MarketplaceOfferDetailsScreen"
      component={Nothing}
      getId={({ params }) => String((params as { requestId: number }).requestId)}
    />
    <Stack.Screen name="MarketplaceOfferBiddingScreen" component={Nothing} />
  </Stack.Navigator>
);

/**
 * `act` applies the state updates before `places` reads them.
 */
const go = (...args: Parameters<typeof navigate>) => act(() => navigate(...args));

/** Returns the focused route of each navigator, then the innermost one's parameters and number of screens. */
function places() {
  const names: unknown[] = [];
  let state = navigationRef.getRootState();
  for (;;) {
    const route = state?.routes[state.index];
    // The innermost route has no nested state. A fresh projects tab gives ['MainTabNavigator',
    // 'ProjectsStack', 'CalendarScreen', undefined, 1].
    if (!route?.state) return [...names, route?.name, route?.params, state?.routes.length];
    names.push(route.name);
    state = route.state as typeof state;
  }
}

beforeEach(() => {
  // Set by hand, because the container below has no `onReady` handler.
  isReadyRef.current = true;
  // `endOnTabs` receives the actions that no navigator handles, such as one for a missing tab.
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled onUnhandledAction={endOnTabs}>
      <Stack.Navigator>
        <Stack.Screen name="MainTabNavigator" component={Tabs} />
        <Stack.Screen name="ConversationScreen" component={Nothing} />
        <Stack.Screen name="LoggedStack" component={LoggedStack} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('an open screen is reused instead of opened again, and can keep its parameters', () => {
  const tab = ['MainTabNavigator', 'ProjectsStack'];
  go({ stack: 'ProjectsStack', screen: 'EditProjectScreen' }, { projectId: 5 });
  go('PaymentRequestScreen');
  go('ConversationScreen', { userId: 1 });
  expect(places()).toEqual(['ConversationScreen', { userId: 1 }, 2]);
  // Returning to the tab finds its three screens unchanged: the calendar, the project and the
  // payment request.
  go({ stack: 'ProjectsStack', screen: 'PaymentRequestScreen' });
  expect(places()).toEqual([...tab, 'PaymentRequestScreen', undefined, 3]);
  // With `keepParams` the new parameters are merged into the old ones. Without it, as in the next
  // call, they replace them.
  go('EditProjectScreen', { isNew: true }, { keepParams: true });
  expect(places()).toEqual([...tab, 'EditProjectScreen', { projectId: 5, isNew: true }, 2]);
  go({ stack: 'ProjectsStack', screen: 'EditProjectScreen' });
  expect(places()).toEqual([...tab, 'EditProjectScreen', undefined, 2]);
});

describe('while a project is being edited', () => {
  const openDetails = (projectId: number | string) => go({ stack: 'ProjectsStack', screen: 'ProjectDetailsScreen' }, { projectId });
  // Leaves out the names of the tab navigator and the projects stack.
  const inFront = () => places().slice(2);

  // Leaves four screens in the stack: the calendar, the details, the edit screen and the payment
  // request. The counts below build on them.
  beforeEach(() => {
    openDetails(1);
    go('EditProjectScreen', { projectId: 1 });
    go('PaymentRequestScreen');
  });

  test('the details of another project open above its screens', () => {
    openDetails(2);
    go('EditProjectScreen', { projectId: 2 });
    expect(inFront()).toEqual(['EditProjectScreen', { projectId: 2 }, 6]);
    openDetails(3);
    // Project 2 takes the place of project 3 at the top, so there are still 7 screens, and going
    // back leads to the edit screen of project 2.
    openDetails(2);
    expect(inFront()).toEqual(['ProjectDetailsScreen', { projectId: 2 }, 7]);
    act(() => void goBack());
    expect(inFront()).toEqual(['EditProjectScreen', { projectId: 2 }, 6]);
    go('CalendarScreen');
    expect(inFront()).toEqual(['CalendarScreen', undefined, 1]);
  });

  test('editing the same project again returns to the open screens', () => {
    // These parameters differ from those of the first calendar, so a second one opens on top.
    // Without parameters, as at the end of the test, the first one is found again and everything
    // above it closes.
    go({ stack: 'ProjectsStack', screen: 'CalendarScreen' }, { tabToShow: 'REQUESTS' });
    expect(inFront()).toEqual(['CalendarScreen', { tabToShow: 'REQUESTS' }, 5]);
    openDetails('1');
    expect(inFront()).toEqual(['ProjectDetailsScreen', { projectId: '1' }, 6]);
    // The edit screen is already open with the same parameters. The two screens added since then
    // close, but the payment request above it stays in front.
    go('EditProjectScreen', { projectId: 1 });
    expect(inFront()).toEqual(['PaymentRequestScreen', undefined, 4]);
    go({ stack: 'ProjectsStack', screen: 'CalendarScreen' });
    expect(inFront()).toEqual(['CalendarScreen', undefined, 1]);
  });

  test('a screen opens anew if its parameters have changed', () => {
    openDetails('1');
    // The additional `isStatic` is enough to make this a different screen, so the open one isn't
    // reused.
    go('EditProjectScreen', { projectId: 1, isStatic: false });
    expect(inFront()).toEqual(['EditProjectScreen', { projectId: 1, isStatic: false }, 6]);
    act(() => void goBack());
    act(() => void goBack());
    expect(inFront()).toEqual(['PaymentRequestScreen', undefined, 4]);
  });

  test('pressing the projects tab keeps the open screens and adds its list at most once', () => {
    const pressTab = () => act(() => void openFirstScreenOver('ProjectsStack'));
    // The first press adds no list, because the count stays at 4.
    pressTab();
    expect(inFront()).toEqual(['PaymentRequestScreen', undefined, 4]);
    openDetails(2);
    go('EditProjectScreen', { projectId: 2 });
    pressTab();
    expect(inFront()).toEqual(['CalendarScreen', undefined, 7]);
    openDetails(3);
    // The first press closes the details of project 3 and returns to the list beneath. The second
    // must not add another list.
    for (const _ of ['first', 'again']) {
      pressTab();
      expect(inFront()).toEqual(['CalendarScreen', undefined, 7]);
    }
    act(() => void goBack());
    expect(inFront()).toEqual(['EditProjectScreen', { projectId: 2 }, 6]);
    act(() => void goBack());
    // The details of project 2 are in front with nothing being edited above them, so the list
    // replaces them and the count stays at 5.
    pressTab();
    expect(inFront()).toEqual(['CalendarScreen', undefined, 5]);
  });
});

describe('a form with unsaved changes', () => {
  const ask = jest.fn();
  const inFront = () => places().slice(2);
  const openRequest = (assignmentId: number) => go({ stack: 'ProjectsStack', screen: 'PaymentRequestDetailsScreen' }, { assignmentId });
  // Marks the focused screen as a form with unsaved changes, so it must be called while that form
  // is in front.
  const type = () => unsavedForms.hold(navigationRef.getCurrentRoute()?.key ?? '', ask);

  // Drops the forms held by earlier tests, then leaves three screens: the calendar, request 1 and
  // the held payment form.
  beforeEach(() => {
    ask.mockClear();
    unsavedForms.letAllGo();
    openRequest(1);
    go('PaymentRequestScreen');
    type();
  });

  test('stays open beneath a screen opened by a push message, and the back arrow returns to it', () => {
    openRequest(2);
    expect(inFront()).toEqual(['PaymentRequestDetailsScreen', { assignmentId: 2 }, 4]);
    // The calendar lies beneath the held form, so going back stops at the form instead of closing
    // it.
    act(() => popTo('CalendarScreen'));
    expect(inFront()).toEqual(['PaymentRequestScreen', undefined, 3]);
    unsavedForms.letAllGo();
    // Now that nothing is held, the open details screen is reused for request 3 and the former
    // form above it closes.
    openRequest(3);
    expect(inFront()).toEqual(['PaymentRequestDetailsScreen', { assignmentId: 3 }, 2]);
    // This screen isn't open, so it replaces the details and the count stays at 2.
    act(() => popTo('EditProjectScreen'));
    expect(inFront()).toEqual(['EditProjectScreen', undefined, 2]);
    act(() => popTo('CalendarScreen'));
    expect(inFront()).toEqual(['CalendarScreen', undefined, 1]);
  });

  test('moves to the top when it is reopened, and other forms stay open', () => {
    for (const homeId of [1, 2]) {
      go('PriceChangeScreen', { homeId });
      type();
      openRequest(homeId);
    }
    go('PriceChangeScreen', { homeId: 1 });
    // The 7 screens are the calendar, the first request with its form, two price forms and two
    // later requests. An added copy of the form would make 8.
    expect(inFront()).toEqual(['PriceChangeScreen', { homeId: 1 }, 7]);
    openRequest(3);
    go('PriceChangeScreen', { homeId: 2 });
    expect(inFront()).toEqual(['PriceChangeScreen', { homeId: 2 }, 8]);
  });

  test('stays open when its tab is pressed', () => {
    // The result is true even for a press that leaves the screens as they are.
    const pressTab = () => act(() => expect(openFirstScreenOver('ProjectsStack')).toBe(true));
    pressTab();
    expect(inFront()).toEqual(['PaymentRequestScreen', undefined, 3]);
    go('EditProjectScreen');
    pressTab();
    pressTab();
    expect(inFront()).toEqual(['CalendarScreen', undefined, 5]);
    go('PaymentRequestDetailsScreen');
    // Returns to the list that was added above the held form, not to the first one beneath it.
    go('CalendarScreen');
    expect(inFront()).toEqual(['CalendarScreen', undefined, 5]);
  });

  test('stays focused as the first screen of its tab', () => {
    // Releases the payment form from the setup, so that the calendar can become the single screen
    // again.
    unsavedForms.letAllGo();
    go('CalendarScreen');
    type();
    act(() => expect(openFirstScreenOver('ProjectsStack')).toBe(false));
    expect(inFront()).toEqual(['CalendarScreen', undefined, 1]);
  });

  test('above the tabs asks before a tab opens, even if another screen covers it', () => {
    go({ stack: 'LoggedStack', screen: 'MarketplaceOfferBiddingScreen' });
    type();
    go({ stack: 'LoggedStack', screen: 'MarketplaceOfferDetailsScreen' }, { requestId: 5 });
    expect(ask).not.toHaveBeenCalled();
    // The tabs lie beneath the held bid form, so this would close it. Nothing moves until the
    // callback passed to `ask` runs.
    openRequest(2);
    expect(places()).toEqual(['LoggedStack', 'MarketplaceOfferDetailsScreen', { requestId: 5 }, 3]);
    act(() => ask.mock.lastCall?.[0]());
    // The payment form within the tab is still held and stays open, so the request becomes the
    // fourth screen.
    expect(inFront()).toEqual(['PaymentRequestDetailsScreen', { assignmentId: 2 }, 4]);
  });
});

test('an offer from a push message opens above its open bid form', () => {
  const openOffer = () => go({ stack: 'LoggedStack', screen: 'MarketplaceOfferDetailsScreen' }, { requestId: 5 });
  openOffer();
  go('MarketplaceOfferBiddingScreen', { offerId: 5 });
  // The offer already lies beneath the bid form. It moves above the form instead of being added,
  // so the count stays at 3 and going back shows the form.
  openOffer();
  expect(places()).toEqual(['LoggedStack', 'MarketplaceOfferDetailsScreen', { requestId: 5 }, 3]);
  act(() => void goBack());
  expect(places()).toEqual(['LoggedStack', 'MarketplaceOfferBiddingScreen', { offerId: 5 }, 2]);
});

test('navigation to a missing tab shows the tabs as they were', () => {
  go({ stack: 'ProjectsStack', screen: 'EditProjectScreen' }, { projectId: 5 });
  go('ConversationScreen');
  // The conversation covers the tabs at this point. The unhandled action closes it and leaves the
  // project beneath as it was.
  go({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' });
  expect(places()).toEqual(['MainTabNavigator', 'ProjectsStack', 'EditProjectScreen', { projectId: 5 }, 2]);
});

type State = Parameters<typeof setCurrentNavigationState>[0];

/**
 * Nests one route per name, with the last name as the current screen.
 */
const showing = (name = '', ...rest: string[]): State =>
  ({ index: 0, routes: [{ name, ...(rest.length > 0 && { state: showing(...rest) }) }] }) as State;

test('a state change within the same screen keeps the previous screen', () => {
  setCurrentNavigationState(showing('LoggedStack', 'ProjectsStack', 'CalendarScreen'));
  setCurrentNavigationState(showing('LoggedStack', 'ProjectsStack', 'ProjectDetailsScreen'));
  // If this repeated state counted as a move, the previous screen would become
  // 'ProjectDetailsScreen'.
  setCurrentNavigationState(showing('LoggedStack', 'ProjectsStack', 'ProjectDetailsScreen'));
  expect(getCurrentNavigationRoutes()).toEqual({ prevScreen: 'CalendarScreen', currentScreen: 'ProjectDetailsScreen' });
});
