import { createStackNavigator } from '@react-navigation/stack';
import { PasswordQuestion } from '../components/PasswordQuestion';
import { useLightStatusBar } from '../hooks/useStatusBar';
import { CleanerStoreProvider } from '../providers/CleanerStoreProvider';
import { everyScreen, layoutWithoutBoundary } from './everyScreen';
import { fullModalGroups } from './routes/fullModals';
import type { ScreenProps } from './ScreenBoundary';

const Stack = createStackNavigator();

/** The strip above a card is black, so the status bar needs white icons. */
function Card(props: ScreenProps) {
  useLightStatusBar();
  return everyScreen.screenLayout(props);
}

const layouts: Record<string, typeof layoutWithoutBoundary> = { tabs: layoutWithoutBoundary, cards: (props) => <Card {...props} /> };

/** The logged-in app: the tabs, and full-screen flows above them. The tabs stay mounted beneath. */
export function FullModalNavigator() {
  return (
    <CleanerStoreProvider>
      <Stack.Navigator {...everyScreen}>
        {fullModalGroups.map(({ name: group, routes, options }) => (
          <Stack.Group key={group} screenOptions={options} screenLayout={layouts[group]}>
            {routes.map(({ name, screen, ...route }) => (
              <Stack.Screen key={name} name={name} getComponent={screen} {...route} />
            ))}
          </Stack.Group>
        ))}
      </Stack.Navigator>
      <PasswordQuestion />
    </CleanerStoreProvider>
  );
}
