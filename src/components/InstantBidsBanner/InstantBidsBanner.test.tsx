import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { contractorRecord } from '../../../sandbox/areas/contractor';
import { storage } from '../../platform/storage';
import { setInstantBidsSettings, setProfile } from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import { answerRequests } from '../../services/answerRequests';
import type { ContractorAnswer } from '../../services/contractor';
import type { InstantBidsSettings } from '../../services/instantBids';
import { InstantBidsBanner } from '.';

const mockNavigate = jest.fn();
jest.mock('../../utils/navigation', () => ({ navigate: (...target: unknown[]) => mockNavigate(...target) }));

const person = { firstName: 'Ana', lastName: 'Reis', email: 'ana@example.com', phone: '+13055550100' };
const inAbTest = { abTestGroups: { instant_bid_v2: 'variant' }, canInstantBid: true };
const profile = { stack: 'MoreOptionsStack', screen: 'MarketplaceProfileScreen' };
const inMarketplace = (name: string) => ({ stack: 'MarketplaceStack', screen: name });

beforeEach(() => answerRequests({}));

test.each<[string, Partial<ContractorAnswer>, InstantBidsSettings | null, object]>([
  ['Not Eligible', {}, null, profile],
  ['Disabled', { canInstantBid: true }, { settings: { is_enabled: true } }, inMarketplace('InstantBidsScreen')],
  ['Not Eligible', inAbTest, { is_eligible_for_instant_bids: null }, profile],
  ['Enabled', inAbTest, { settings: { is_enabled: true } }, inMarketplace('InstantBidsNewScreen')],
  ['Disabled', inAbTest, { settings: { is_enabled: false } }, inMarketplace('MarketplaceInstantBidsTourScreen')],
])('shows "%s" for the cleaner %j with the settings %j', async (state, contractor, settings, target) => {
  const store = createStore();
  store.dispatch(setProfile({ ...contractorRecord(7, person), ...contractor }));
  if (settings) store.dispatch(setInstantBidsSettings(settings));
  jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('locked'));
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <Provider store={store}>
      <InstantBidsBanner />
    </Provider>,
  );
  screen.getByText(`Instant Bids: ${state}`);
  await act(async () => fireEvent.press(screen.getByTestId(/manage-instant-bids-button|see-my-profile/)));
  expect(mockNavigate.mock.lastCall?.[0]).toEqual(target);
});
