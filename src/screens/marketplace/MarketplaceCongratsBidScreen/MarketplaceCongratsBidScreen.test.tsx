import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { AsyncStorageContext } from '../../../hooks/useInformationPrompts';
import { createStore } from '../../../reducers/store';
import { track } from '../../../services/analytics';
import { navigate } from '../../../utils/navigation';
import { MarketplaceCongratsBidScreen } from '.';

jest.mock('../../../services/analytics', () => ({ track: jest.fn() }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));
let mockParams: object;
const mockNavigation = { setOptions: () => {} };
jest.mock('@react-navigation/native', () => ({ useNavigation: () => mockNavigation, useRoute: () => ({ params: mockParams }) }));

function open(params: object, seesProfileTour = true) {
  jest.clearAllMocks();
  mockParams = params;
  const prompts = { visiblePrompts: {}, setVisiblePrompts: () => {}, hidePrompt: () => {}, getPromptVisibility: () => seesProfileTour };
  render(
    <Provider store={createStore()}>
      <AsyncStorageContext.Provider value={prompts}>
        <MarketplaceCongratsBidScreen />
      </AsyncStorageContext.Provider>
    </Provider>,
  );
}

const events = () => jest.mocked(track).mock.calls.map(([name]) => name);

test('a double tap skips none of the two steps after the first bid', () => {
  jest.useFakeTimers();
  open({ offerId: 7, isFirstBid: true, pendingOffersCount: 1 });
  fireEvent.press(screen.getByText('Next: Customer connection'));
  screen.getByText('One customer, many projects');
  expect(screen.queryByText('See my Profile')).toBeNull();
  fireEvent.press(screen.getByText('Got it!'));
  expect(navigate).not.toHaveBeenCalled();
  act(() => jest.runAllTimers());
  fireEvent.press(screen.getByText('Got it!'));
  expect(events()).toEqual([
    'First Bid Step 1 - Page view',
    'First Bid Step 1 - click on Next: Customer connection',
    'First Bid Step 2 - Page view',
    'First Bid Step 2 - click on Got it!',
  ]);
  expect(navigate).toHaveBeenCalledWith('MarketplaceOfferDetailsScreen', { requestId: 7, load: true, backToOffers: true });
  jest.useRealTimers();
});

test('later bids offer links to the open offers and the profile tour', () => {
  open({ pendingOffersCount: 2 });
  fireEvent.press(screen.getByText('Review more offers'));
  expect(navigate).toHaveBeenLastCalledWith({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' });
  fireEvent.press(screen.getByText('See my Profile'));
  expect(navigate).toHaveBeenLastCalledWith({ stack: 'MoreOptionsStack', screen: 'MarketplaceProfileTourScreen' });

  open({ pendingOffersCount: 1 }, false);
  screen.getByText('Got it!');
  expect(screen.queryByText('See my Profile')).toBeNull();
});
