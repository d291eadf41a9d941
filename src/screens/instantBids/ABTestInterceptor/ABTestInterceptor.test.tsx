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
  ['no test group', {}, { screen: 'InstantBidsScreen' }],
  ['another test group', { abTestGroups: { instant_bid_v2: 'none' } }, { screen: 'InstantBidsScreen' }],
  ['the test variant and bids on', { ...variant, areInstantBidsEnabled: true }, { screen: 'InstantBidsNewScreen' }],
  ['the test variant and bids off', variant, { screen: tour, params: { instantBidsEnabled: false, instantBidsEligible: true } }],
])('the right screen opens with %s', async (_, contractor, { screen, params }) => {
  open(contractor);
  await waitFor(() => expect(navigate).toHaveBeenCalledWith({ stack: 'MarketplaceStack', screen }, ...(params ? [params] : [])));
  // Otherwise this screen would cover a form that the cleaner doesn't want to leave.
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
});

test('the tour opens until the settings have been saved once', async () => {
  open(variant);
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(1));
  await storage.setItem('firstTimeSaveInstantBids-7', 'true');
  open(variant);
  await waitFor(() => expect(navigate).toHaveBeenCalledTimes(2));
  expect(navigate.mock.calls.map(([{ screen }]: [{ screen: string }]) => screen)).toEqual([tour, 'InstantBidsNewScreen']);
});

test.each<[string, Partial<ContractorAnswer>, object | undefined]>([
  ['instant bids are not allowed', { canInstantBid: false }, { abTest: 'instant_bid_v2' }],
  ['no test is named', {}, undefined],
])('the screen closes if %s', (_, contractor, params) => {
  mockParams = params;
  open(contractor);
  expect(mockNavigation.goBack).toHaveBeenCalledTimes(1);
  expect(navigate).not.toHaveBeenCalled();
});
