import { createStackNavigator } from '@react-navigation/stack';
import { everyScreen } from './everyScreen';
import type { Route } from './routes/route';

const Stack = createStackNavigator();

/** A stack navigator with the app's header, made from its table of routes. */
export const RouteStack = ({ routes }: { routes: readonly Route[] }) => (
  <Stack.Navigator {...everyScreen}>
    {routes.map(({ name, screen, ...route }) => (
      <Stack.Screen key={name} name={name} getComponent={screen} {...route} />
    ))}
  </Stack.Navigator>
);
