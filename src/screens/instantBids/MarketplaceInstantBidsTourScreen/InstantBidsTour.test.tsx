import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storage } from '../../../platform/storage';
import { updateABTestGroup } from '../../../reducers/contractor';
import { createStore } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { firstVisitKey } from '../../../utils/instantBids';
import { navigate } from '../../../utils/navigation';
import { InstantBidsTour, instantBidsTourTestIds } from '.';

jest.mock('../../../services/analytics', () => ({ track: jest.fn() }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
const mockNavigation = { setOptions: () => {} };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation }));

const { id } = createStore().getState().contractor;
const firstTimeKey = `brindlecove_customer:first_time_onboarding_${id}`;
const page = (visitor: string, moment: string) => `Page View - Instant Bids Onboarding - ${visitor} - ${moment}`;
const events = () => jest.mocked(track).mock.calls.map(([name]) => name);

beforeEach(async () => {
  jest.clearAllMocks();
  await storage.setItem(firstTimeKey, 'true');
  await storage.removeItem(firstVisitKey(id));
});

async function open(params: { instantBidsEligible?: boolean; instantBidsEnabled?: boolean }, isVariant = true) {
  const store = createStore();
  if (isVariant) store.dispatch(updateABTestGroup({ abTestName: 'instant_bid_v2', abTestGroup: 'variant' }));
  const tour = render(
    <Provider store={store}>
      <InstantBidsTour route={{ params } as never} />
    </Provider>,
  );
  await act(async () => {});
  return tour;
}

test.each([
  [
    'without access to instant bids',
    {},
    true,
    'See my Profile',
    'Not Eligible',
    { stack: 'MoreOptionsStack', screen: 'MarketplaceProfileScreen' },
  ],
  [
    'outside the test group',
    { instantBidsEligible: true },
    false,
    'Get Started with Instant Bids',
    'Eligible (IB Disabled)',
    'InstantBidsScreen',
  ],
  [
    'with instant bids off',
    { instantBidsEligible: true },
    true,
    'Get Started with Instant Bids',
    'Eligible (IB Disabled)',
    'InstantBidsSettingsScreen',
  ],
  [
    'with instant bids on',
    { instantBidsEligible: true, instantBidsEnabled: true },
    true,
    'Manage Instant Bids',
    'Eligible (IB Enabled)',
    'InstantBidsSettingsScreen',
  ],
])('the button opens the right screen %s', async (_, params, isVariant, label, visitor, screenName) => {
  await open(params, isVariant);
  await act(async () => fireEvent.press(screen.getByText(label)));
  expect(events()[0]).toBe(page(visitor, 'Start'));
  expect(jest.mocked(navigate).mock.calls).toEqual([[screenName]]);
});

test('the button opens the overview on later visits', async () => {
  await storage.setItem(firstVisitKey(id), 'true');
  await open({ instantBidsEligible: true, instantBidsEnabled: true });
  await act(async () => fireEvent.press(screen.getByText('Manage Instant Bids')));
  expect(navigate).toHaveBeenCalledWith('InstantBidsNewScreen');
});

test('the steps repeat in a loop, and the events mark the first visit', async () => {
  await storage.removeItem(firstTimeKey);
  const tour = await open({ instantBidsEligible: true, instantBidsEnabled: true });
  for (const title of ['Better chances to win work', 'Cleaner Reputation', 'Convenience']) {
    fireEvent.press(screen.getByTestId(instantBidsTourTestIds.NEXT_BUTTON));
    screen.getByText(title);
  }
  tour.unmount();
  await act(async () => {});
  expect([events()[0], events().at(-1)]).toEqual([page('Eligible (First Time)', 'Start'), page('Eligible (First Time)', 'Finish')]);
  expect(await storage.getItem(firstTimeKey)).toBe('true');
});
