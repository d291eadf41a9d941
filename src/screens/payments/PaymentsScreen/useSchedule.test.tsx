import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import { useSchedule } from './useSchedule';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}));

test('who comes back to the payouts sees them as they are by then; without an answer they stay', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const follow = jest.spyOn(AppState, 'addEventListener');
  const answerWith = (answer: Parameters<typeof answerRequests>[0][string]) =>
    answerRequests({ 'GET /api/3.0/contractors/payouts-schedule': answer });
  answerWith({ data: [{ id: 1 }] });
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useSchedule(''), { wrapper });
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, rows: [{ id: 1 }] }));
  for (const answer of [{ data: [{ id: 2 }] }, 'no connection'] as const) {
    answerWith(answer);
    await act(async () => {
      for (const state of ['background', 'active'] satisfies AppStateStatus[]) for (const [, change] of follow.mock.calls) change(state);
    });
    expect(result.current).toMatchObject({ hasFailed: false, rows: [{ id: 2 }] });
  }
});
