import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { updatePhoneNumber } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { registerSnackbar } from '../../../utils/snackbar';
import { InviteCustomer } from '.';

const Stack = createStackNavigator();
const openSnackbar = jest.fn();
registerSnackbar(openSnackbar);
const defaultMessage = 'I want to use this tool to schedule future cleanings. Please accept the invitation.';

function openScreen(isMarketplaceApplicationDenied = false, ownNumber = '') {
  const store = createStore();
  store.dispatch(updatePhoneNumber(ownNumber));
  const params = { isMarketplaceApplicationDenied };
  const routes = [{ name: 'MarketplaceScreen' }, { name: 'MarketplaceApplicationListScreen' }, { name: 'InviteCustomerScreen', params }];
  render(
    <Provider store={store}>
      <NavigationContainer initialState={{ routes }}>
        <Stack.Navigator>
          <Stack.Screen name="MarketplaceScreen">{() => null}</Stack.Screen>
          <Stack.Screen name="MarketplaceApplicationListScreen">{() => null}</Stack.Screen>
          <Stack.Screen name="InviteCustomerScreen" component={InviteCustomer as ComponentType} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const type = (label: string, text: string) => act(async () => fireEvent.changeText(screen.getByLabelText(label), text));
const send = () => act(async () => fireEvent.press(screen.getByText('Send Invitation')));

test('an invitation needs a message and a valid phone number', async () => {
  const asked = answerRequests({});
  openScreen();
  await type('Name', 'Ruth ');
  await type('Phone number', '555 0199');
  await type('Message (optional)', '');
  await send();
  expect(screen.getByText('The field above is required')).toBeOnTheScreen();
  await type('Message (optional)', 'Dear\nRuth');
  await send();
  expect(screen.getByText('Please, add a valid phone number')).toBeOnTheScreen();
  expect(asked).toEqual([]);
  await type('Phone number', '(305) 555-0199');
  await send();
  expect(asked.flatMap(({ body }) => body ?? [])).toEqual([
    { name: 'Ruth', custom_message: 'Dear Ruth', phone_number: '3055550199', sms: defaultMessage },
  ]);
  expect(screen.getByText('Invitation sent!')).toBeOnTheScreen();
});

test("a customer's phone number starts with the cleaner's country, also after an invitation", async () => {
  const asked = answerRequests({});
  openScreen(false, '+33612345678');
  for (const phone of ['06 12 34 56 79', '06 12 34 56 80']) {
    await type('Name', 'Ruth');
    await type('Phone number', phone);
    await send();
  }
  expect(asked.flatMap(({ body }) => body ?? [])).toMatchObject([{ phone_number: '+33612345679' }, { phone_number: '+33612345680' }]);
});

test('after a refused application, a sent invitation is confirmed in a snackbar', async () => {
  answerRequests({});
  openScreen(true);
  expect(screen.getByText(/We can’t accept your Marketplace application right now/)).toBeOnTheScreen();
  await type('Name', 'Ruth');
  await type('Phone number', '3055550199');
  await send();
  expect(openSnackbar).toHaveBeenCalledWith({
    type: 'success',
    message: 'You have successfully invited Ruth to work with you through Zelmo!',
  });
  expect(screen.queryByText('Invitation sent!')).toBeNull();
});
