/*
 * Closes a screen inside a real navigation stack and compares the routes that remain. The `report`
 * object links the test with the rendered screen: the test sets `screens` before rendering, and
 * the screen puts its close function there.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { navigationRef } from '../utils/navigation';
import { useCloseScreen } from './useCloseScreen';

const Stack = createStackNavigator();
const report = { screens: 1, close: (_: () => void) => false };

function Report() {
  report.close = useCloseScreen(report.screens);
  return <Text>report</Text>;
}

// Columns: title, number of screens to close, screens above the report, routes left, and whether
// `leadOn` runs. In the last row, closing 2 from `Report` down removes `Report` and `Job`, while
// `Chat` above them stays.
test.each([
  ['the screen and calls `leadOn`', 1, [], ['Schedule', 'Job'], true],
  ['a covered screen without calling `leadOn`', 1, ['Chat'], ['Schedule', 'Job', 'Chat'], false],
  ['a covered screen and the screen below it', 2, ['Chat'], ['Schedule', 'Chat'], false],
])('closes %s', (_, screens, above, left, leadsOn) => {
  report.screens = screens;
  const routes = ['Schedule', 'Job', 'Report', ...above].map((name) => ({ name }));
  render(
    <NavigationContainer ref={navigationRef} initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        {['Schedule', 'Job', 'Chat'].map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => <Text>{name}</Text>}
          </Stack.Screen>
        ))}
        <Stack.Screen name="Report" component={Report} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const leadOn = jest.fn();
  act(() => void expect(report.close(leadOn)).toBe(leadsOn));
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(left);
  // The returned value and the actual call must agree.
  expect(leadOn).toHaveBeenCalledTimes(leadsOn ? 1 : 0);
});
