import { NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { GenericModalContext } from '../../../hooks/useGenericModal';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { keptDrafts } from '../../../utils/keptDrafts';
import { isReadyRef, navigationRef } from '../../../utils/navigation';
import { registerSnackbar } from '../../../utils/snackbar';
import { withSavedBids } from './prices';
import { useInstantBids } from './useInstantBids';

const bySize = '/api/3.0/contractor-instant-bids';
const loaded = {
  [`GET ${bySize}`]: { data: [{ room_count: 2, amount: '90.00' }] },
  [`GET ${bySize}/status`]: { data: { charge_type: 'HOURLY', status: true, message: null } },
  'GET /api/3.0/property-contractor/get-min-max-bid-value': { data: { data: { min_bid: 25 } } },
  'GET /api/3.0/rooms': { data: [{ suggested_bid: 60 }] },
};

const Stack = createStackNavigator();
const openModal = jest.fn();
const openSnackbar = jest.fn();
registerSnackbar(openSnackbar);
beforeEach(() => {
  isReadyRef.current = true;
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
});

async function open(answers = {}, status = 'ready') {
  answerRequests({ ...loaded, ...answers });
  const store = createStore();
  const routes = [{ name: 'MarketplaceScreen' }, { name: 'InstantBidsScreen' }];
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GenericModalContext.Provider value={{ modalProps: {}, openModal, closeModal: () => {} }}>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef} initialState={{ routes }}>
          <Stack.Navigator>
            <Stack.Screen name="MarketplaceScreen">{() => null}</Stack.Screen>
            <Stack.Screen name="InstantBidsScreen">{() => children}</Stack.Screen>
            <Stack.Screen name="ConversationScreen">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </Provider>
    </GenericModalContext.Provider>
  );
  const bids = renderHook(useInstantBids, { wrapper }).result;
  await waitFor(() => expect(bids.current.status).toBe(status));
  return bids;
}

test('all sizes are listed with their saved fees, unless the load fails', async () => {
  const bids = await open();
  expect(bids.current).toMatchObject({ bidType: 'HOURLY', bidsEnabled: true, minBidValue: 25 });
  expect(bids.current.pricesList).toHaveLength(11);
  expect(bids.current.pricesList[2]).toMatchObject({ room_count: 2, amount: '90.00', status: true });
  await open({ [`GET ${bySize}`]: { status: 500 } }, 'failed');
});

test('the switch turns back if the request fails', async () => {
  const bids = await open();
  answerRequests({ [`POST ${bySize}/change-status`]: { status: 500 } });
  let change: Promise<void> | undefined;
  act(() => {
    change = bids.current.handleSetBidsEnabled(false);
  });
  expect(bids.current).toMatchObject({ bidsEnabled: false, bidsEnabledLoading: true });
  await act(() => change);
  expect(bids.current).toMatchObject({ bidsEnabled: true, bidsEnabledLoading: false });
});

test('the back arrow asks only about unsaved changes', async () => {
  const isOpen = () => navigationRef.getCurrentRoute()?.name === 'InstantBidsScreen';
  const unedited = await open();
  // A money field also reports its initial amount.
  act(() => unedited.current.changePrice(2, '90'));
  act(() => unedited.current.handleBackButtonPress());
  expect(isOpen()).toBe(false);
  screen.unmount();

  const bids = await open();
  const leave = () => act(() => bids.current.handleBackButtonPress());
  act(() => bids.current.changePrice(2, '95.00'));
  leave();
  expect(openModal).toHaveBeenCalledWith(expect.objectContaining({ title: 'Leave this page?' }));
  expect(isOpen()).toBe(true);

  answerRequests({ [`GET ${bySize}`]: { status: 500 } });
  act(() => bids.current.handleBottomButtonPress());
  await act(async () => bids.current.handleBottomButtonPress());
  expect(bids.current.status).toBe('failed');
  leave();
  expect(isOpen()).toBe(false);
});

test.each([
  ['90.00', '95.00'],
  ['120.00', '120.00'],
])('with a saved fee of %s, a draft that has raised 90 to 95 is restored to %s', async (fee, restored) => {
  const saved = { pricesList: withSavedBids([{ room_count: 2, amount: '90.00' }]), bidType: 'HOURLY', message: '' };
  const draft = { ...saved, pricesList: withSavedBids([{ room_count: 2, amount: '95.00' }]), message: 'Hello', saved };
  await keptDrafts.keep(createStore().getState().contractor.id, 'size_bids', draft);
  const bids = await open({ [`GET ${bySize}`]: { data: [{ room_count: 2, amount: fee }] } });
  await waitFor(() => expect(bids.current.message).toBe('Hello'));
  expect(bids.current.pricesList[2]?.amount).toBe(restored);
});

test('a save that ends behind another screen shows a snackbar, no dialog', async () => {
  const bids = await open();
  act(() => bids.current.handleBottomButtonPress());
  await act(async () => {
    const saving = bids.current.handleBottomButtonPress();
    navigationRef.dispatch(StackActions.push('ConversationScreen'));
    await saving;
  });
  expect(openModal).not.toHaveBeenCalled();
  expect(openSnackbar).toHaveBeenCalledWith({ type: 'success', message: 'Your Instant Bids have been configured!' });
});

test.each([
  ['95.00', true],
  ['0.00', false],
])('a save with %s as the only fee promises bids: %s', async (fee, willBid) => {
  const bids = await open();
  act(() => bids.current.changePrice(2, fee));
  act(() => bids.current.handleBottomButtonPress());
  await act(async () => bids.current.handleBottomButtonPress());
  expect(openModal.mock.lastCall[0].description.includes('automatically send a bid for you')).toBe(willBid);
});

test('an edited fee below the minimum prevents the save until it is corrected', async () => {
  // The server's minimum has been raised since the first fee was saved.
  const sizes = [
    { room_count: 1, amount: '20.00' },
    { room_count: 2, amount: '90.00' },
  ];
  const bids = await open({ [`GET ${bySize}`]: { data: sizes } });
  act(() => bids.current.changePrice(4, '24.99'));
  act(() => bids.current.handleBottomButtonPress());
  const asked = answerRequests(loaded);
  await act(async () => bids.current.handleBottomButtonPress());
  expect(asked).toEqual([]);
  act(() => openModal.mock.lastCall[0].buttons[0].action());
  expect(bids.current).toMatchObject({ pageToShow: 1, firstSize: 4 });

  act(() => bids.current.changePrice(4, '25.00'));
  act(() => bids.current.handleBottomButtonPress());
  await act(async () => bids.current.handleBottomButtonPress());
  const body = asked.find(({ request }) => request.endsWith('/create'))?.body as { bids: object[] };
  expect(body).toMatchObject({ bidType: 1, message: '', status: true });
  expect(body.bids.slice(1, 5)).toEqual([
    { quantity: 1, amount: 20 },
    { quantity: 2, amount: 90 },
    { quantity: 3, amount: 0 },
    { quantity: 4, amount: 25 },
  ]);
  expect(bids.current).toMatchObject({ pageToShow: 1, firstSize: 1 });
});
