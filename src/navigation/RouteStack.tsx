import { createStackNavigator } from '@react-navigation/stack';
import { defaultScreenOptions } from './constants';
import type { Route } from './routes/route';
import { screenLayout } from './screenLayout';

const Stack = createStackNavigator();

/** A stack navigator with the app's header, made from its table of routes. */
export const RouteStack = ({ routes }: { routes: readonly Route[] }) => (
  <Stack.Navigator screenLayout={screenLayout} screenOptions={defaultScreenOptions}>
    {routes.map(({ name, screen, ...route }) => (
      <Stack.Screen key={name} name={name} getComponent={screen} {...route} />
    ))}
  </Stack.Navigator>
);
