import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { acknowledgeConnection, type MarketplaceConnection } from '../../../services/reminders';
import { RulesReminder } from '.';

jest.mock('../../../services/reminders', () => ({ acknowledgeConnection: jest.fn() }));

const Stack = createStackNavigator();
const container = createNavigationContainerRef<{ HomeScreen: undefined; RulesReminder: object; FormScreen: undefined }>();

test.each([
  ['is already closed', true],
  ['is covered', false],
])('a late response closes no other screen if the reminder %s', async (_, isClosed) => {
  let answer: (left: MarketplaceConnection[]) => void = () => {};
  jest.mocked(acknowledgeConnection).mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  render(
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="HomeScreen">{() => null}</Stack.Screen>
        <Stack.Screen name="RulesReminder" component={RulesReminder as never} />
        <Stack.Screen name="FormScreen">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await act(async () => container.navigate('RulesReminder', { connection: [{ account_id: 4, first_name: 'Ethan' }] }));
  await act(async () => void fireEvent.press(screen.getByText('I Agree')));
  if (isClosed) await act(async () => container.goBack());
  await act(async () => container.navigate('FormScreen'));
  await act(async () => answer([]));
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['HomeScreen', 'FormScreen']);
});
