import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { useEmailAndPhoneConfirmation } from '../../../hooks/useEmailAndPhoneConfirmation';
import { setProfile } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { ConfirmationActionBlockModal } from '.';

jest.useFakeTimers();
const Stack = createStackNavigator();
const bid = jest.fn();

function Screen() {
  const { blockUntilConfirmed, modalState, setModalState, newPhoneNumber } = useEmailAndPhoneConfirmation();
  return (
    <>
      <Text onPress={() => blockUntilConfirmed() || bid()}>Bid</Text>
      <ConfirmationActionBlockModal newPhoneNumber={newPhoneNumber} modalState={modalState} setModalState={setModalState} />
    </>
  );
}

function pressBid(contractor: object, route = 'MarketplaceScreen') {
  const store = createStore();
  store.dispatch({ type: setProfile.type, payload: { profileInfo: { email: 'ana@example.com', phoneNumber: '', ...contractor } } });
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name={route} component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.press(screen.getByText('Bid'));
  settle();
}

const settle = () => act(() => jest.advanceTimersByTime(1000));
beforeEach(() => bid.mockClear());

test('a confirmed cleaner can bid at once', () => {
  pressBid({});
  expect(bid).toHaveBeenCalledTimes(1);
});

test.each([
  ['e-mail', { emailConfirmed: false }, 'email-confirmation-button'],
  ['phone number', { phoneConfirmed: false }, 'confirm-phone-button'],
])('without a confirmed %s, its form blocks the bid and stays rendered while it closes', (_, contractor, button) => {
  pressBid(contractor);
  fireEvent.press(screen.getByTestId(`${button}-cancel`));
  screen.getByTestId(`${button}-confirm`);
  expect(bid).not.toHaveBeenCalled();
});

test('if both are unconfirmed, the chosen form opens after the question has closed', () => {
  pressBid({ emailConfirmed: false, phoneConfirmed: false });
  screen.getByText('Ready to join the Zelmo Marketplace?');
  fireEvent.press(screen.getByText('Confirm my phone number'));
  expect(screen.queryByTestId('confirm-phone-button-confirm')).toBeNull();
  settle();
  screen.getByTestId('confirm-phone-button-confirm');
});
