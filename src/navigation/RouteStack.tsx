import { createStackNavigator } from '@react-navigation/stack';
import { AboveTabBarContext } from '../hooks/useBottomInset';
import { everyScreen, layoutWithoutBoundary } from './everyScreen';
import type { Route } from './routes/route';
import type { ScreenProps } from './ScreenBoundary';

const Stack = createStackNavigator();

const withTabBar = (props: ScreenProps) => <AboveTabBarContext value>{everyScreen.screenLayout(props)}</AboveTabBarContext>;

type RouteStackProps = {
  routes: readonly Route[];
  /** Screens of a tab that hide the tab bar. Not set outside the tabs. */
  withoutTabs?: readonly string[];
};

/** Stack navigator for a route table, with the app's header. */
export const RouteStack = ({ routes, withoutTabs }: RouteStackProps) => (
  <Stack.Navigator {...everyScreen} screenLayout={withoutTabs ? everyScreen.screenLayout : layoutWithoutBoundary}>
    {routes.map(({ name, screen, ...route }) => (
      <Stack.Screen
        key={name}
        name={name}
        getComponent={screen}
        layout={withoutTabs && !withoutTabs.includes(name) ? withTabBar : undefined}
        {...route}
      />
    ))}
  </Stack.Navigator>
);
