import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider as StoreProvider } from 'react-redux';
import { AsyncStorageContext } from '../../hooks/useInformationPrompts';
import { type ScoreStatus, setScoreMetrics, updateScoreStatus } from '../../reducers/cleanerProfile';
import { setProfile } from '../../reducers/contractor';
import { createStore } from '../../reducers/store';
import { answerRequests } from '../../services/answerRequests';
import { CleanerProfileCard, cleanerProfileCardTestIds } from '.';

jest.mock('../../utils/navigation', () => ({ navigate: jest.fn() }));
const { navigate } = jest.requireMock('../../utils/navigation');
beforeEach(() => navigate.mockClear());

const Stack = createStackNavigator();

function renderCard({ finishedAccountSetup = true, scoreStatus = 'loaded' as ScoreStatus, sawTour = false }) {
  const store = createStore();
  store.dispatch({ type: setProfile.type, payload: { profileInfo: { id: 7, is_marketplace_visible: true, finishedAccountSetup } } });
  store.dispatch(scoreStatus === 'loaded' ? setScoreMetrics({ score_level: 'better_access' }) : updateScoreStatus(scoreStatus));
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
])('if sawTour is %s, a press opens the %s', (sawTour, name) => {
  renderCard({ sawTour });
  expect(screen.getByTestId(cleanerProfileCardTestIds.ACCESS_LEVEL)).toHaveTextContent('Better access');
  fireEvent.press(screen.getByTestId(cleanerProfileCardTestIds.SHOW_MORE));
  expect(navigate).toHaveBeenCalledWith({ stack: 'MoreOptionsStack', screen: name });
});

test('while the score loads, a press opens nothing', () => {
  renderCard({ scoreStatus: 'loading' });
  expect(screen.queryByTestId(cleanerProfileCardTestIds.ACCESS_LEVEL)).toBeNull();
  fireEvent.press(screen.getByText('My Access Level'));
  expect(navigate).not.toHaveBeenCalled();
});

test('a score that failed to load can be loaded again', async () => {
  renderCard({ scoreStatus: 'failed' });
  answerRequests({ 'GET /api/3.0/cleaners/7/score-metrics': { data: { data: { score_level: 'limited_access' } } } });
  await act(async () => fireEvent.press(screen.getByTestId('reload-button')));
  expect(screen.getByTestId(cleanerProfileCardTestIds.ACCESS_LEVEL)).toHaveTextContent('Limited access');
});

test('a cleaner who is still setting up the account has no card', () => {
  renderCard({ finishedAccountSetup: false });
  expect(screen.queryByText('My Access Level')).toBeNull();
});
