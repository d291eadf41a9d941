import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setSelectedRequest } from '../../../reducers/selectedMarketplaceRequest';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { OfferAnswer } from '../../../services/marketplace';
import { useSendBid } from './useSendBid';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
  useRoute: () => ({ key: 'bid' }),
}));
jest.mock('../../../platform/alert', () => ({ showAlert: jest.fn() }));

test.each([
  [5, 'is reloaded after a lost response', 'no connection', true],
  [6, 'is reloaded after a bid that came too late', { status: 409 }, true],
  [7, "isn't reloaded after a bid that has to be corrected", { status: 422 }, false],
] as const)('when the screen closes, offer %i %s', async (id, _, answer, isReadAgain) => {
  jest.spyOn(console, 'error').mockImplementation();
  const store = createStore();
  store.dispatch(setSelectedRequest({ id, status: 'PENDING', offerType: 'pending' } as OfferAnswer));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result, unmount } = renderHook(useSendBid, { wrapper });
  const offer = `/api/3.0/contractors/marketplace-requests/${id}`;
  answerRequests({ [`POST ${offer}/bid`]: answer, [`GET ${offer}`]: 'no connection' });
  const bid = { price: 90, message: '', chargeType: 'FLAT', stateTaxFee: 0, saveMessageFutureBids: false } as const;
  await act(() => result.current.sendBid(store.getState().selectedMarketplaceRequest, bid));
  expect(store.getState().selectedMarketplaceRequest.id).toBe(id);
  unmount();
  expect(store.getState().selectedMarketplaceRequest.id).toBe(isReadAgain ? null : id);
});
