import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { useSchedule } from './useSchedule';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }) }));

test('reloads the payouts when the app returns to the foreground, and keeps them if that fails', async () => {
  AppState.currentState = 'active';
  const follow = jest.spyOn(AppState, 'addEventListener');
  const go = (state: AppStateStatus) => act(async () => follow.mock.calls.forEach(([, change]) => void change(state)));
  const answer = (data: object[], status = 200) => answerRequests({ 'GET /api/3.0/contractors/payouts-schedule': { data, status } });
  answer([{ id: 1, arrival_date: 'Still processing' }]);
  const store = createStore();
  const { result } = renderHook(() => useSchedule(''), { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
  await act(() => new Promise(setImmediate));
  for (const status of [200, 500]) {
    answer([{ id: 1, arrival_date: '2026-05-04' }], status);
    await go('background');
    await go('active');
    await act(() => new Promise(setImmediate));
    expect(result.current.rows).toEqual([{ id: 1, arrival_date: '2026-05-04' }]);
  }
});
