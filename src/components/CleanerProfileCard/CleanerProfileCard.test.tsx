import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider as StoreProvider } from 'react-redux';
import { AsyncStorageContext } from '../../hooks/useInformationPrompts';
import { setScoreMetrics } from '../../reducers/cleanerProfile';
import { setProfile } from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import { CleanerProfileCard, cleanerProfileCardTestIds } from '.';

jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));
const { navigate } = jest.requireMock('../../utils/navigation');
beforeEach(() => navigate.mockClear());

const Stack = createNativeStackNavigator();

function renderCard({ finishedAccountSetup = true, score_state = 'up_state' as string | null, sawTour = false }) {
  const store = createStore();
  store.dispatch({ type: setProfile.type, payload: { profileInfo: { is_marketplace_visible: true, finishedAccountSetup } } });
  store.dispatch(setScoreMetrics({ score_level: 'better_access', score_state }));
  const prompts = { visiblePrompts: {}, setVisiblePrompts: () => {}, hidePrompt: () => {}, getPromptVisibility: () => !sawTour };
  render(
    <StoreProvider store={store}>
      <AsyncStorageContext.Provider value={prompts}>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="HomeScreen" component={CleanerProfileCard} />
          </Stack.Navigator>
        </NavigationContainer>
      </AsyncStorageContext.Provider>
    </StoreProvider>,
  );
}

test.each([
  [false, 'MarketplaceProfileTourScreen'],
  [true, 'MarketplaceProfileScreen'],
])('with the tour seen: %s, a press opens the %s', (sawTour, name) => {
  renderCard({ sawTour });
  expect(screen.getByTestId(cleanerProfileCardTestIds.ACCESS_LEVEL)).toHaveTextContent('Better access');
  fireEvent.press(screen.getByTestId(cleanerProfileCardTestIds.SHOW_MORE));
  expect(navigate).toHaveBeenCalledWith({ stack: 'MoreOptionsStack', screen: name });
});

test('while the score loads, a press opens nothing', () => {
  renderCard({ score_state: null });
  expect(screen.queryByTestId(cleanerProfileCardTestIds.ACCESS_LEVEL)).toBeNull();
  fireEvent.press(screen.getByText('My Access Level'));
  expect(navigate).not.toHaveBeenCalled();
});

test('a cleaner who is still setting up the account has no card', () => {
  renderCard({ finishedAccountSetup: false });
  expect(screen.queryByText('My Access Level')).toBeNull();
});
