/*
 * Renders the card with a real store, so that the reducer and the components are tested together.
 * Dispatching a second time shows that the mounted card follows the store.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { setScoreMetrics } from '../../../reducers/cleanerProfile';
import { createStore } from '../../../reducers/store';
import { AccessLevelCard } from './AccessLevelCard';

test('the previous level is shown only after a change, and missing percentages are hidden', () => {
  const store = createStore();
  // Only one percentage is set. The other must disappear instead of showing as 0%, while missing
  // hours and reviews do show as 0.
  store.dispatch(
    setScoreMetrics({
      score_level: 'better_access',
      score_state: 'up_state',
      last_score_metric_level: 'standard_access',
      last_score_metric_date: 'Nov 3',
      customers_percentage: 1,
    }),
  );
  render(
    <Provider store={store}>
      <AccessLevelCard />
    </Provider>,
  );
  expect(screen.getByText('Nov 3')).toBeOnTheScreen();
  expect(screen.getByText('1%')).toBeOnTheScreen();
  expect(screen.getByText('0h')).toBeOnTheScreen();
  expect(screen.queryByText('0%')).toBeNull();
  expect(screen.getByText('0 Reviews')).toBeOnTheScreen();
  expect(screen.queryByText(/Next update/)).toBeNull();
  // An equal state is enough for AccessLevelChart to hide the previous level and its date.
  act(() => void store.dispatch(setScoreMetrics({ score_state: 'equal_state' })));
  expect(screen.queryByText('Nov 3')).toBeNull();
});
