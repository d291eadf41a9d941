import { CommonActions, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { getDetailedRequest } from '../../../actions/marketplaceRequest';
import { UIWrapper } from '../../../components/UIWrapper';
import { GenericModalProvider } from '../../../providers/GenericModalProvider';
import { SnackbarProvider } from '../../../providers/SnackbarProvider';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { marketplaceOfferBiddingScreenTestIds as ids } from '../../../utils/marketplaceTestIds';
import { navigationRef } from '../../../utils/navigation';
import { MarketplaceOfferBidding } from '.';

jest.mock('../../../platform/push', () => ({ push: {} }));
jest.spyOn(console, 'error').mockImplementation();
const Stack = createStackNavigator();
const OPEN = 'ACTIVE';

/** Answers requests for offer 7, the one to bid on, and offer 8, from a push message. */
const answer = (marketplaceSearchRequestStatus: string) =>
  answerRequests(
    Object.fromEntries(
      [7, 8].map((id) => [
        `GET /api/3.0/contractors/marketplace-requests/${id}`,
        { data: { id, status: 'PENDING', offerType: 'pending', isUSTaxableOffer: true, propertyId: 3, marketplaceSearchRequestStatus } },
      ]),
    ),
  );

async function bidNow(status: string) {
  const store = createStore();
  // The cleaner has already opened the offer's details.
  answer(OPEN);
  await store.dispatch(getDetailedRequest(7));
  answer(status);
  render(
    <Provider store={store}>
      <SnackbarProvider>
        <GenericModalProvider>
          <UIWrapper>
            <NavigationContainer ref={navigationRef}>
              <Stack.Navigator screenOptions={{ animation: 'none' }}>
                <Stack.Screen name="List">{() => null}</Stack.Screen>
                <Stack.Screen name="Bid" component={MarketplaceOfferBidding as ComponentType} />
                <Stack.Screen name="Other">{() => null}</Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </UIWrapper>
        </GenericModalProvider>
      </SnackbarProvider>
    </Provider>,
  );
  await act(async () => navigationRef.dispatch(CommonActions.navigate('Bid', { offerId: 7 })));
  return store;
}

const place = () => navigationRef.getCurrentRoute()?.name;
const price = () => screen.getByTestId(ids.BID_VALUE_INPUT);

test('closes with a message if the offer is over', async () => {
  await bidNow('COMPLETED');
  expect(place()).toBe('List');
  screen.getByText('Offer not found');
});

test('keeps a typed bid when the cleaner returns, even if the offer is over', async () => {
  const store = await bidNow(OPEN);
  fireEvent.changeText(price(), '8700');
  await act(async () => navigationRef.dispatch(CommonActions.navigate('Other')));
  await act(() => store.dispatch(getDetailedRequest(8)));
  answer('COMPLETED');
  await act(async () => navigationRef.goBack());
  expect(store.getState().selectedMarketplaceRequest.id).toBe(7);
  expect(price()).toHaveDisplayValue(/87\.00/);
});

test('lets the cleaner write the message while the tax is loading, but not send the bid', async () => {
  await bidNow(OPEN);
  fireEvent.changeText(price(), '8700');
  fireEvent(price(), 'submitEditing');
  screen.getByText('This field is required.');
  fireEvent.press(screen.getByTestId(ids.CHARGE_TYPE_FLAT));
  fireEvent(price(), 'submitEditing');
  screen.getByTestId(ids.MESSAGE_INPUT);
  expect(screen.getByTestId(ids.BID_BUTTON)).toBeDisabled();
});
