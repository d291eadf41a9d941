import { render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { contractorRecord } from '../../../../sandbox/areas/contractor';
import { storage } from '../../../platform/storage';
import { setProfile } from '../../../reducers/contractor';
import { updateIsMarketplaceVisible } from '../../../reducers/navigation';
import { createStore } from '../../../reducers/store';
import type { ContractorAnswer } from '../../../services/contractor';
import { ABTestInterceptor } from '.';

const mockNavigation = { navigate: jest.fn(), goBack: jest.fn() };
let mockParams: object | undefined;
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation, useRoute: () => ({ params: mockParams }) }));

beforeEach(async () => {
  jest.clearAllMocks();
  mockParams = { abTest: 'instant_bid_v2' };
  await storage.removeItem('firstTimeInstantBids-7');
});

const person = { firstName: 'Ana', lastName: 'Reis', email: 'ana@example.com', phone: '+13055550100' };
const variant = { abTestGroups: { instant_bid_v2: 'variant' } };
const tour = 'MarketplaceInstantBidsTourScreen';

function open(contractor: Partial<ContractorAnswer>, isMarketplaceVisible = true) {
  const store = createStore();
  store.dispatch(setProfile({ ...contractorRecord(7, person), canInstantBid: true, ...contractor }));
  store.dispatch(updateIsMarketplaceVisible(isMarketplaceVisible));
  render(
    <Provider store={store}>
      <ABTestInterceptor />
    </Provider>,
  );
}

test.each<[string, Partial<ContractorAnswer>, object]>([
  ['no group', {}, { screen: 'InstantBidsScreen' }],
  ['another group', { abTestGroups: { instant_bid_v2: 'none' } }, { screen: 'InstantBidsScreen' }],
  ['the new form, on', { ...variant, areInstantBidsEnabled: true }, { screen: 'InstantBidsNewScreen' }],
  ['the new form, off', variant, { screen: tour, params: { instantBidsEnabled: false, instantBidsEligible: true } }],
])('a cleaner with %s finds their instant bids', async (_, contractor, target) => {
  open(contractor);
  await waitFor(() => expect(mockNavigation.navigate).toHaveBeenCalledWith('MarketplaceStack', { ...target, initial: false }));
});

test('the tour comes until the settings have been saved once', async () => {
  open(variant);
  await waitFor(() => expect(mockNavigation.navigate).toHaveBeenCalledTimes(1));
  await storage.setItem('firstTimeSaveInstantBids-7', 'true');
  open(variant);
  await waitFor(() => expect(mockNavigation.navigate).toHaveBeenCalledTimes(2));
  expect(mockNavigation.navigate.mock.calls.map(([, { screen }]) => screen)).toEqual([tour, 'InstantBidsNewScreen']);
});

test.each<[string, Partial<ContractorAnswer>, boolean, object | undefined]>([
  ['who may not bid so', { canInstantBid: false }, true, { abTest: 'instant_bid_v2' }],
  ['without a marketplace', {}, false, { abTest: 'instant_bid_v2' }],
  ['sent by mistake', {}, true, undefined],
])('a cleaner %s stays where they are', (_, contractor, isMarketplaceVisible, params) => {
  mockParams = params;
  open(contractor, isMarketplaceVisible);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(mockNavigation.navigate).not.toHaveBeenCalled();
});
