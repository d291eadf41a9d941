import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { useDeviceEvent } from '../hooks/useDeviceEvent';
import { backButton } from '../platform/backButton';
import { links } from '../platform/links';
import { otherTabs } from '../platform/otherTabs';
import { askBeforeClosingWhile } from '../platform/pageClosing';
import { updates } from '../platform/updates';
import { useAppSelector } from '../reducers/store';
import { logError } from '../utils/logError';
import { endOnTabs, goBack, isReadyRef, navigationRef, replace, setCurrentNavigationState } from '../utils/navigation';
import { themeColors } from '../utils/themeColors';
import { unsavedForms } from '../utils/unsavedForm';
import { defaultScreenOptions } from './constants';
import { followLaunchLink, followLink } from './deepLinks';
import { LoginStackNavigator } from './LoginStackNavigator';
import { loggedStack } from './loggedStack';

const Root = createStackNavigator();

/** Screens that have nothing to show yet have the same background as the others. */
const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: themeColors.screen } };

/** Sets the ref. Android may recreate the app and unmount the old one last, which must not clear the new ref. */
function hold(container: typeof navigationRef.current) {
  navigationRef.current = container;
  return () => {
    if (navigationRef.current === container) navigationRef.current = null;
  };
}

/** Restarts the app after a log-out in another browser tab. Doesn't ask about unsaved changes: no data of the cleaner may remain. */
function endHereToo() {
  unsavedForms.letAllGo();
  updates.restart();
}

/** Shows the log-in or the logged-in app, and handles links. */
export function Router() {
  const isLoggedIn = useAppSelector((state) => state.navigation.isLoggedIn);
  const [isReady, setIsReady] = useState(false);

  useEffect(() => backButton.onPress(goBack), []);
  useDeviceEvent('onLogout', () => replace('AuthStack', { screen: 'AuthLoader', params: { isLogout: true } }));
  useEffect(() => askBeforeClosingWhile(unsavedForms.areAny), []);
  useEffect(() => (isLoggedIn ? otherTabs.onLogOut(endHereToo) : undefined), [isLoggedIn]);
  useEffect(() => links.onLink((url) => followLink(url, isLoggedIn)), [isLoggedIn]);
  useEffect(() => {
    if (!isReady) return;
    if (isLoggedIn) {
      replace('LoggedStack');
      followLaunchLink(true).catch(logError);
    } else if (navigationRef.getRootState()?.routes[0]?.name === 'LoggedStack') {
      // Android recreated the app during the log-out, so the logged-in screens have opened again.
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
      // The page's title stays the app's name.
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
