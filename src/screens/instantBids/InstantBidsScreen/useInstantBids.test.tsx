import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { GenericModalContext } from '../../../hooks/useGenericModal';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { useInstantBids } from './useInstantBids';

const mockNavigation = {};
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => mockNavigation,
  useIsFocused: () => true,
}));
jest.mock('../../../hooks/useBackHandler', () => ({ useBackHandler: () => true }));

const bySize = '/api/3.0/contractor-instant-bids';
const loaded = {
  [`GET ${bySize}`]: { data: [{ room_count: 2, amount: '90.00' }] },
  [`GET ${bySize}/status`]: { data: { charge_type: 'HOURLY', status: true, message: null } },
  'GET /api/3.0/property-contractor/get-min-max-bid-value': { data: { data: { min_bid: 25 } } },
  'GET /api/3.0/rooms': { data: [{ suggested_bid: 60 }] },
};

const openModal = jest.fn();
beforeEach(() => {
  openModal.mockClear();
  jest.spyOn(console, 'error').mockImplementation();
});

async function open(answers = {}, status = 'ready') {
  answerRequests({ ...loaded, ...answers });
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <GenericModalContext.Provider value={{ modalProps: {}, openModal, closeModal: () => {} }}>
      <Provider store={store}>{children}</Provider>
    </GenericModalContext.Provider>
  );
  const bids = renderHook(useInstantBids, { wrapper }).result;
  await waitFor(() => expect(bids.current.status).toBe(status));
  return bids;
}

test('the saved fees lie over all sizes; without them there is nothing to save', async () => {
  const bids = await open();
  expect(bids.current).toMatchObject({ bidType: 'HOURLY', bidsEnabled: true, minBidValue: 25 });
  expect(bids.current.pricesList).toHaveLength(11);
  expect(bids.current.pricesList[2]).toMatchObject({ room_count: 2, amount: '90.00', status: true });
  await open({ [`GET ${bySize}`]: { status: 500 } }, 'failed');
});

test('the switch goes back when the platform has not done it', async () => {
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

test('the way back asks before edits go, and only then', async () => {
  const bids = await open();
  const leave = () => act(() => bids.current.handleBackButtonPress());
  // A money field tells the amount that it shows.
  act(() => bids.current.changePrice(2, '90'));
  leave();
  expect(openModal).not.toHaveBeenCalled();
  act(() => bids.current.changePrice(2, '95.00'));
  leave();
  expect(openModal).toHaveBeenCalledWith(expect.objectContaining({ title: 'Leave this page?' }));

  answerRequests({ [`GET ${bySize}`]: { status: 500 } });
  act(() => bids.current.handleBottomButtonPress());
  await act(async () => bids.current.handleBottomButtonPress());
  expect(bids.current.status).toBe('failed');
  openModal.mockClear();
  leave();
  expect(openModal).not.toHaveBeenCalled();
});

test('a fee that is too low stops the save and is shown; then all go out as numbers', async () => {
  const bids = await open();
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
  expect(body.bids.slice(2, 5)).toEqual([
    { quantity: 2, amount: 90 },
    { quantity: 3, amount: 0 },
    { quantity: 4, amount: 25 },
  ]);
  expect(bids.current).toMatchObject({ pageToShow: 1, firstSize: 1 });
});
