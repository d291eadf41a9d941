import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider as StoreProvider } from 'react-redux';
import { updateAllNotificationDisabled } from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import { NotificationsFooterBadge } from '.';

const Stack = createNativeStackNavigator();
const warning = /You have disabled all notifications and reminders/;

function renderBadge() {
  const store = createStore();
  render(
    <StoreProvider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="HomeScreen" component={NotificationsFooterBadge} />
          <Stack.Screen name="NotificationsSettingsScreen">{() => <Text>Settings</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
  expect(screen.queryByText(warning)).toBeNull();
  act(() => void store.dispatch(updateAllNotificationDisabled(true)));
  return store;
}

test.each([
  ['Change settings', true],
  ['Cancel', false],
])('"%s" closes the explanation and opens the settings: %s', (button, opens) => {
  renderBadge();
  fireEvent.press(screen.getByText(warning));
  fireEvent.press(screen.getByText(button));
  expect(screen.queryByText('Settings') !== null).toBe(opens);
});

test('the cross takes the warning away until the data is loaded again', () => {
  const store = renderBadge();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText(warning)).toBeNull();
  expect(store.getState().contractor.allNotificationsDisabled).toBe(false);
});
