import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { endOnTabs, goBack, isReadyRef, navigate, navigationRef } from './navigation';

const Stack = createStackNavigator();
const Nothing = () => null;

const ProjectsStack = () => (
  <Stack.Navigator>
    <Stack.Screen name="CalendarScreen" component={Nothing} />
    <Stack.Screen
      name="ProjectDetailsScreen"
      component={Nothing}
      getId={({ params }) => String((params as { projectId: number }).projectId)}
    />
    <Stack.Screen name="EditProjectScreen" component={Nothing} />
    <Stack.Screen name="PaymentRequestScreen" component={Nothing} />
  </Stack.Navigator>
);
const Tabs = () => (
  <Stack.Navigator>
    <Stack.Screen name="HomeStack" component={Nothing} />
    <Stack.Screen name="ProjectsStack" component={ProjectsStack} />
  </Stack.Navigator>
);

const go = (...args: Parameters<typeof navigate>) => act(() => navigate(...args));

/** The screen in front of each navigator with its parameters, and how many screens the innermost one holds. */
function places() {
  const names: unknown[] = [];
  let state = navigationRef.getRootState();
  for (;;) {
    const route = state.routes[state.index];
    if (!route?.state) return [...names, route?.name, route?.params, state.routes.length];
    names.push(route.name);
    state = route.state as typeof state;
  }
}

beforeEach(() => {
  isReadyRef.current = true;
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled onUnhandledAction={endOnTabs}>
      <Stack.Navigator>
        <Stack.Screen name="MainTabNavigator" component={Tabs} />
        <Stack.Screen name="ConversationScreen" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
});

test('a screen is returned to where its stack holds it, with its own parameters if wanted', () => {
  const tab = ['MainTabNavigator', 'ProjectsStack'];
  go({ stack: 'ProjectsStack', screen: 'EditProjectScreen' }, { projectId: 5 });
  go('PaymentRequestScreen');
  go('ConversationScreen', { userId: 1 });
  expect(places()).toEqual(['ConversationScreen', { userId: 1 }, 2]);
  go({ stack: 'ProjectsStack', screen: 'PaymentRequestScreen' });
  expect(places()).toEqual([...tab, 'PaymentRequestScreen', undefined, 3]);
  go('EditProjectScreen', { isNew: true }, { keepParams: true });
  expect(places()).toEqual([...tab, 'EditProjectScreen', { projectId: 5, isNew: true }, 2]);
  go({ stack: 'ProjectsStack', screen: 'EditProjectScreen' });
  expect(places()).toEqual([...tab, 'EditProjectScreen', undefined, 2]);
});

test('another project opens over the one that is open, with screens of its own', () => {
  const openDetails = (projectId: number) => go({ stack: 'ProjectsStack', screen: 'ProjectDetailsScreen' }, { projectId });
  openDetails(1);
  go('EditProjectScreen', { projectId: 1 });
  openDetails(2);
  go('EditProjectScreen', { projectId: 2 });
  expect(places().slice(2)).toEqual(['EditProjectScreen', { projectId: 2 }, 5]);
  openDetails(2);
  act(() => void goBack());
  expect(places().slice(2)).toEqual(['EditProjectScreen', { projectId: 1 }, 3]);
  go('CalendarScreen');
  expect(places().slice(2)).toEqual(['CalendarScreen', undefined, 1]);
});

test('what leads to a tab that is missing ends on the tabs, as they were', () => {
  go({ stack: 'ProjectsStack', screen: 'EditProjectScreen' }, { projectId: 5 });
  go('ConversationScreen');
  go({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' });
  expect(places()).toEqual(['MainTabNavigator', 'ProjectsStack', 'EditProjectScreen', { projectId: 5 }, 2]);
});
