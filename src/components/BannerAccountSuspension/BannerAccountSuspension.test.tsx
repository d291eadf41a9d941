import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import {
  setProfile,
  updateHideCongratulationsBannerMarketplaceSuspension,
  updateStatusMarketplaceSuspension,
} from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import { BannerAccountSuspension } from '.';

jest.useFakeTimers();
const Stack = createStackNavigator();
const toBook = /you will need to schedule a brief call/;

async function renderOn(route: string, suspensionId: number | null, status: string, congratulations?: 'initial' | 'hide') {
  const store = createStore();
  const closeSlot = jest.fn();
  const suspend = (id: number | null) =>
    store.dispatch({
      type: setProfile.type,
      payload: { profileInfo: { suspensionInfo: { is_suspended: status !== 'UNSUSPENDED', suspensionId: id } } },
    });
  suspend(suspensionId);
  store.dispatch(updateStatusMarketplaceSuspension(status));
  store.dispatch(updateHideCongratulationsBannerMarketplaceSuspension(congratulations));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name={route}>{() => <BannerAccountSuspension setShowSuspensionBanner={closeSlot} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  const suspendAgain = async (id: number) => {
    await act(async () => {
      suspend(id);
      store.dispatch(updateStatusMarketplaceSuspension(status));
    });
  };
  return { closeSlot, suspendAgain };
}

test('a hidden banner stays hidden on the home screen until the next suspension', async () => {
  const { closeSlot, suspendAgain } = await renderOn('HomeScreen', 7, 'INITIAL_STATE');
  fireEvent.press(screen.getByText("Don't show this message again"));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText(toBook)).toBeNull();
  expect(closeSlot).toHaveBeenCalledWith(false);

  await suspendAgain(8);
  expect(screen.getByText(toBook)).toBeVisible();
  screen.unmount();

  await renderOn('HomeScreen', 7, 'INITIAL_STATE');
  expect(screen.queryByText(toBook)).toBeNull();
  screen.unmount();

  await renderOn('MarketplaceScreen', 7, 'INITIAL_STATE');
  expect(screen.getByText(toBook)).toBeVisible();
});

test('a call is shown even if its time is unknown', async () => {
  await renderOn('HomeScreen', 9, 'SCHEDULED');
  expect(screen.getByText('Call with your Account Manager')).toBeVisible();
});

test('a call can be booked whatever has become of the last one', async () => {
  await renderOn('HomeScreen', 10, 'CANCELED');
  expect(screen.getByText(toBook)).toBeVisible();
});

test.each([
  ['HomeScreen', 'initial', 1, 0],
  ['HomeScreen', 'hide', 0, 1],
  ['MarketplaceScreen', 'initial', 0, 0],
] as const)('congratulations are shown only on the home screen until hidden (%s, "%s")', async (route, congratulations, shown, closed) => {
  const { closeSlot } = await renderOn(route, 9, 'UNSUSPENDED', congratulations);
  expect(screen.queryAllByText(/You had your call/)).toHaveLength(shown);
  expect(closeSlot).toHaveBeenCalledTimes(closed);
});
