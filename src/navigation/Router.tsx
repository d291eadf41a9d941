import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { backButton } from '../platform/backButton';
import { links } from '../platform/links';
import { askBeforeClosingWhile } from '../platform/openPage';
import { otherTabs } from '../platform/otherTabs';
import { updates } from '../platform/updates';
import { useAppSelector } from '../reducers/store';
import { deviceEvents } from '../utils/deviceEvents';
import { logError } from '../utils/logError';
import { endOnTabs, goBack, isReadyRef, navigationRef, replace, setCurrentNavigationState } from '../utils/navigation';
import { themeColors } from '../utils/themeColors';
import { unsavedForms } from '../utils/unsavedForm';
import { defaultScreenOptions } from './constants';
import { followLaunchLink, followLink } from './deepLinks';
import { LoginStackNavigator } from './LoginStackNavigator';
import { loggedStack } from './loggedStack';

const Root = createStackNavigator();

/** A screen that has nothing to show yet stands on the same ground as the others. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: themeColors.screen } };

/** Android may build the app's screens anew, and end the old ones only after that: the new ones stay within reach. */
function hold(container: typeof navigationRef.current) {
  navigationRef.current = container;
  return () => {
    if (navigationRef.current === container) navigationRef.current = null;
  };
}

/** After a log-out in another tab nothing of the cleaner may stay, whatever is typed here. */
function endHereToo() {
  unsavedForms.letAllGo();
  updates.restart();
}

/** Shows the log-in or the logged-in app, and sends links to their screens. */
export function Router() {
  const isLoggedIn = useAppSelector((state) => state.navigation.isLoggedIn);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => backButton.onPress(goBack), []);
  useEffect(() => deviceEvents.on('onLogout', () => replace('AuthStack', { screen: 'AuthLoader', params: { isLogout: true } })), []);
  useEffect(() => askBeforeClosingWhile(unsavedForms.areAny), []);
  useEffect(() => (isLoggedIn ? otherTabs.onLogOut(endHereToo) : undefined), [isLoggedIn]);
  useEffect(() => links.onLink((url) => followLink(url, isLoggedIn)), [isLoggedIn]);
  useEffect(() => {
    if (!isReady) return;
    if (isLoggedIn) {
      replace('LoggedStack');
      followLaunchLink(true).catch(logError);
    } else if (navigationRef.getRootState()?.routes[0]?.name === 'LoggedStack') {
      // The screens were built anew during a log-out, which has only ended now.
      replace('AuthStack', { screen: 'LoginScreen' });
    }
  }, [isLoggedIn, isReady]);

  const ready = () => {
    isReadyRef.current = true;
    setIsReady(true);
  };

  return (
    <NavigationContainer
      ref={hold}
      theme={theme}
      navigationInChildEnabled
      // The page keeps the app's name.
      documentTitle={{ enabled: false }}
      onReady={ready}
      onStateChange={setCurrentNavigationState}
      onUnhandledAction={endOnTabs}
    >
      <Root.Navigator screenOptions={{ ...defaultScreenOptions, headerShown: false, animation: 'none', gestureEnabled: false }}>
        <Root.Screen name="AuthStack" component={LoginStackNavigator} />
        <Root.Screen name="LoggedStack" getComponent={loggedStack.component} />
      </Root.Navigator>
    </NavigationContainer>
  );
}
