import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SnackbarProvider } from '../../../../providers/SnackbarProvider';
import { setProfile, updateStatusMarketplaceSuspension } from '../../../../reducers/contractor';
import { createStore } from '../../../../reducers/store';
import { StatusBanner } from './StatusBanner';

const Stack = createStackNavigator();
const nothing = () => {};

test('shows a suspension that begins while the offers are open', async () => {
  const store = createStore();
  const suspend = (suspensionId: number | null) =>
    act(async () => {
      const suspensionInfo = { is_suspended: suspensionId !== null, suspensionId };
      const profileInfo = { is_marketplace_cleaner: true, emailConfirmed: true, phoneConfirmed: true, suspensionInfo };
      store.dispatch({ type: setProfile.type, payload: { profileInfo } });
      if (suspensionId) store.dispatch(updateStatusMarketplaceSuspension('INITIAL_STATE'));
    });
  await suspend(null);
  render(
    <Provider store={store}>
      <SnackbarProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="MarketplaceScreen">
              {() => <StatusBanner openCarousel={nothing} showConfirmation={nothing} setLoading={nothing} />}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </SnackbarProvider>
    </Provider>,
  );
  await act(async () => {});
  expect(screen.queryByText('Schedule my Call')).toBeNull();
  await suspend(7);
  expect(screen.getByText('Schedule my Call')).toBeVisible();
});
