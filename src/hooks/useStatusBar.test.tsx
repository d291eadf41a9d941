/*
 * Moves through a real tab navigator with a mocked status bar, and reads the last call to the mock
 * as the colour that the cleaner would see. The navigation goes through the shared
 * `navigationRef`, as no component presses a tab.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { setStatusBarStyle } from 'expo-status-bar';
import { navigationRef } from '../utils/navigation';
import { useLightStatusBar } from './useStatusBar';

jest.mock('expo-status-bar', () => ({ setStatusBarStyle: jest.fn() }));

const Plain = () => null;
function Coloured() {
  useLightStatusBar();
  return null;
}

test('the icons stay white between screens with coloured headers, and turn black after them', () => {
  const Tab = createBottomTabNavigator();
  render(
    <NavigationContainer ref={navigationRef}>
      <Tab.Navigator>
        <Tab.Screen name="Home" component={Plain} />
        <Tab.Screen name="Profile" component={Coloured} />
        <Tab.Screen name="EditProfile" component={Coloured} />
      </Tab.Navigator>
    </NavigationContainer>,
  );
  // Calls made in between during one navigation don't count here, as only the last one decides
  // which colour remains.
  const styleOf = (name: string) => {
    act(() => navigationRef.navigate(name as never));
    return jest.mocked(setStatusBarStyle).mock.lastCall?.[0];
  };
  // Profile comes twice, so that the change between the two coloured screens is tested in both
  // directions.
  expect(['Profile', 'EditProfile', 'Profile', 'Home'].map(styleOf)).toEqual(['light', 'light', 'light', 'dark']);
});
