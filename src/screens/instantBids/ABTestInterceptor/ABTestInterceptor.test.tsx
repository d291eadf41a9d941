import { render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { contractorRecord } from '../../../../sandbox/areas/contractor';
import { storage } from '../../../platform/storage';
import { setProfile } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import type { ContractorAnswer } from '../../../services/contractor';
import { ABTestInterceptor } from '.';

const mockNavigation = { goBack: jest.fn() };
let mockParams: object | undefined;
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation, useRoute: () => ({ params: mockParams }) }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
const { navigate } = jest.requireMock('../../../utils/navigation');

beforeEach(async () => {
  jest.clearAllMocks();
  mockParams = { abTest: 'instant_bid_v2' };
  await storage.removeItem('firstTimeInstantBids-7');
});

const person = { firstName: 'Ana', lastName: 'Reis', email: 'ana@example.com', phone: '+13055550100' };
const variant = { abTestGroups: { instant_bid_v2: 'variant' } };
const tour = 'MarketplaceInstantBidsTourScreen';

function open(contractor: Partial<ContractorAnswer>) {
  const store = createStore();
  store.dispatch(setProfile({ ...contractorRecord(7, person), canInstantBid: true, ...contractor }));
  render(
    <Provider store={store}>
      <ABTestInterceptor />
    </Provider>,
  );
}

test.each<[string, Partial<ContractorAnswer>, { screen: string; params?: object }]>([
  ['no group', {}, { screen: 'InstantBidsScreen' }],
  ['another group', { abTestGroups: { instant_bid_v2: 'none' } }, { screen: 'InstantBidsScreen' }],
  ['the new form, on', { ...variant, areInstantBidsEnabled: true }, { screen: 'InstantBidsNewScreen' }],
  ['the new form, off', variant, { screen: tour, params: { instantBidsEnabled: false, instantBidsEligible: true } }],
])('a cleaner with %s finds their instant bids', async (_, contractor, { screen, params }) => {
  open(contractor);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith({ stack: 'MarketplaceStack', screen }, ...(params ? [params] : [])));
});

test('the tour comes until the settings have been saved once', async () => {
  open(variant);
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  await storage.setItem('firstTimeSaveInstantBids-7', 'true');
  open(variant);
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(2));
  expect(navigate.mock.calls.map(([{ screen }]: [{ screen: string }]) => screen)).toEqual([tour, 'InstantBidsNewScreen']);
});

test.each<[string, Partial<ContractorAnswer>, object | undefined]>([
  ['who may not bid so', { canInstantBid: false }, { abTest: 'instant_bid_v2' }],
  ['sent by mistake', {}, undefined],
])('a cleaner %s stays where they are', (_, contractor, params) => {
  mockParams = params;
  open(contractor);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});
