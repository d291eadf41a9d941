import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { deviceEvents } from '../../../utils/deviceEvents';
import { navigationRef } from '../../../utils/navigation';
import { registerSnackbar } from '../../../utils/snackbar';
import { PriceChangeRequest } from '.';

jest.spyOn(console, 'error').mockImplementation();
const Stack = createStackNavigator();
const Other = () => null;
const send = 'POST /api/3.0/properties/601/price-change-requests';
const property = {
  id: 601,
  street_address: '1500 Ocean Drive, Apt 12',
  charge_type: 'FLAT',
  cleaner_price: 110,
  project_types_with_price_change_requests: [{ id: 1, key: 'welcoming', price: '35.00' }],
};

async function openPriceChange({ projectTypeId = 7, from_marketplace = true, answer = {} as object | string } = {}) {
  const asked = answerRequests({ [send]: answer as object });
  const openSnackbar = jest.fn();
  registerSnackbar(openSnackbar);
  const params = { property, customer: { full_name: 'Noah Fischer', from_marketplace }, projectTypeId, fromMyCustomers: true };
  render(
    <Provider store={createStore()}>
      <NavigationContainer
        ref={navigationRef}
        initialState={{ routes: [{ name: 'MyCustomersScreen' }, { name: 'PriceChangeScreen', params }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="MyCustomersScreen" component={Other} />
          <Stack.Screen name="JobScreen" component={Other} />
          <Stack.Screen name="PriceChangeScreen" component={PriceChangeRequest} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  return { sent: () => asked.filter(({ request }) => request === send).map(({ body }) => body), openSnackbar };
}

const ask = async (price: string) => {
  fireEvent.changeText(screen.getByTestId('price-change-input-price'), price);
  await act(async () => fireEvent.press(screen.getByTestId('price-change-button-send-request')));
};

test.each([
  ["the project type's current price", { projectTypeId: 7 }, '35.00', 'This is already your current price for this property'],
  ["the property's current price", { projectTypeId: 1 }, '110.00', 'This is already your current price for this property'],
  ['a missing price', { from_marketplace: false }, '', 'Price required.'],
  ['a price below the minimum', {}, '5.00', 'Price cannot be lower than $10.'],
  ['a price above the maximum', { from_marketplace: false }, '1000.00', 'The price must be $999.99 or less.'],
])("%s can't be requested", async (_, options, price, message) => {
  const { sent } = await openPriceChange(options);
  await ask(price);
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(sent()).toEqual([]);
});

test('a late response closes only the form, and reloads the customers', async () => {
  const refresh = jest.fn();
  const stop = deviceEvents.on('refreshCustomersScreen', refresh);
  const { openSnackbar } = await openPriceChange();
  fireEvent.changeText(screen.getByTestId('price-change-input-price'), '42.50');
  await act(async () => {
    fireEvent.press(screen.getByTestId('price-change-button-send-request'));
    navigationRef.dispatch(StackActions.push('JobScreen'));
  });
  expect(openSnackbar).toHaveBeenCalledWith({ type: 'success', message: expect.stringContaining('was sent to Noah Fischer') });
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['MyCustomersScreen', 'JobScreen']);
  stop();
});

test.each([
  [{ status: 201 }, true, []],
  [{ status: 422, data: { errors: { price: ['Too much.'] } } }, false, [{ type: 'error', message: 'Too much.' }]],
  ['no connection', false, []],
])('a request answered with %j is confirmed: %s', async (answer, isConfirmed, messages) => {
  const { sent, openSnackbar } = await openPriceChange({ answer });
  expect(screen.getByText('1500 Ocean Drive, Apt ...')).toBeOnTheScreen();
  await ask('42.50');
  expect(sent()).toEqual([expect.objectContaining({ property, charge_type: 'FLAT', price: 42.5, message: '', project_type_id: 7 })]);
  expect(screen.queryByText(/was sent to Noah Fischer/) !== null).toBe(isConfirmed);
  expect(openSnackbar.mock.calls.flat()).toEqual(messages);
});
