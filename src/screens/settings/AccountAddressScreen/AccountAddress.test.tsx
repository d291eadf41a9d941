import { NavigationContainer, StackActions, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { redirectToLink } from '../../../services/magicLinks';
import { useAccountAddress } from './useAccountAddress';

jest.mock('../../../services/magicLinks');
jest.spyOn(console, 'error').mockImplementation();
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

const Stack = createStackNavigator();

const SAVE = 'POST /api/3.0/cleaner/address/update';
const boston = { street: '7 Bay Road', city: 'Boston', state: 'MA', country: 'USA' };
const lookup = 'GET /api/3.0/get-coordinates/MA/Boston/USA';
const miami = { address: '1 Bay Street, Miami', city: 'Miami', state: 'FL', country: 'United States', latitude: 25.7, longitude: -80.1 };

function openAddress(answers: Parameters<typeof answerRequests>[0]) {
  const asked = answerRequests(answers);
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <SnackbarProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="AccountAddressScreen">{() => children}</Stack.Screen>
            <Stack.Screen name="Other">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </SnackbarProvider>
    </Provider>
  );
  const { result } = renderHook(() => ({ ...useAccountAddress(), navigation: useNavigation() }), { wrapper });
  const save = () => act(() => result.current.handleSaveAddress());
  return { result, save, saved: () => asked.filter(({ request }) => request === SAVE).map(({ body }) => body) };
}

test('saving uses the visible address and waits for its coordinates', async () => {
  const { result, save, saved } = openAddress({ [lookup]: { data: { data: { latitude: 42, longitude: -71 } } } });
  act(() => result.current.setFound(miami));
  act(() => result.current.toggleCantFindAddress());
  act(() => result.current.type(boston));
  expect(result.current.isUnsaved).toBe(true);
  await save();
  expect(result.current.isUnsaved).toBe(false);
  expect(saved()).toEqual([
    { street_address: '7 Bay Road', city: 'Boston', state: 'MA', country: 'USA', latitude: '42', longitude: '-71' },
  ]);

  act(() => result.current.toggleCantFindAddress());
  await save();
  expect(saved()[1]).toEqual({
    street_address: miami.address,
    city: 'Miami',
    state: 'FL',
    country: 'United States',
    latitude: '25.7',
    longitude: '-80.1',
  });
  expect(redirectToLink).toHaveBeenCalledTimes(2);
});

test('an unknown address is saved without coordinates', async () => {
  const { result, save, saved } = openAddress({ [lookup]: { status: 422 } });
  act(() => result.current.toggleCantFindAddress());
  act(() => result.current.type(boston));
  await act(() => jest.advanceTimersByTimeAsync(800));
  await save();
  expect(saved()).toEqual([{ street_address: '7 Bay Road', city: 'Boston', state: 'MA', country: 'USA' }]);
});

test.each([
  ['an address without a state', { ...miami, state: '' }],
  ['an empty address', { ...miami, address: '' }],
])('%s is rejected', async (_, found) => {
  const { result, save, saved } = openAddress({});
  act(() => result.current.setFound(found));
  await save();
  expect(saved()).toEqual([]);
  expect(result.current).toMatchObject({ hasTried: true, isFoundWhole: false });
});

test("a late response doesn't redirect if the cleaner has left", async () => {
  const { result, saved } = openAddress({});
  act(() => result.current.setFound(miami));
  await act(async () => {
    const saving = result.current.handleSaveAddress();
    result.current.navigation.dispatch(StackActions.push('Other'));
    await saving;
  });
  expect(saved()).toHaveLength(1);
  expect(redirectToLink).not.toHaveBeenCalled();
});
