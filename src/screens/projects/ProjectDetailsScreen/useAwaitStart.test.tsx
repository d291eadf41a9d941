import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { setProject } from '../../../reducers/project';
import { createStore, useAppSelector } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { ProjectAnswer } from '../../../services/projects';
import { useAwaitStart } from './useAwaitStart';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => mockIsFocused }) }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

test('the job is read each minute in front, until it may begin', async () => {
  jest.useFakeTimers();
  const job = { id: 7, projectId: 107, isAssignment: true, allowComplete: false } as unknown as ProjectAnswer;
  const store = createStore();
  store.dispatch(setProject(job));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(() => useAwaitStart(7, !useAppSelector(({ project }) => project.allowComplete)), { wrapper });
  const readsInAMinute = async (answer: ProjectAnswer) => {
    const asked = answerRequests({ 'GET /api/3.0/contractors/assignments/7': { data: answer } });
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    return asked.length;
  };

  expect(await readsInAMinute(job)).toBe(1);
  mockIsFocused = false;
  expect(await readsInAMinute(job)).toBe(0);
  mockIsFocused = true;
  expect(await readsInAMinute({ ...job, allowComplete: true })).toBe(1);
  expect(await readsInAMinute(job)).toBe(0);
  jest.useRealTimers();
});
