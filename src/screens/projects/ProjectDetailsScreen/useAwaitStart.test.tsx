/*
 * Checks both ways in which a waiting job is reloaded: when the app becomes active and by the
 * timer that runs each minute. The hook runs against a real store with mocked answers, so a reload
 * shows up as a request or as a changed project.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState } from 'react-native';
import { Provider } from 'react-redux';
import { setProject } from '../../../reducers/project';
import { createStore, useAppSelector } from '../../../reducers/store';
import { answerRequests } from '../../../services/answerRequests';
import type { ProjectAnswer } from '../../../services/projects';
import { useAwaitStart } from './useAwaitStart';

/**
 * Read at each call of `isFocused`, so a test can change the focus after the hook has been
 * rendered.
 */
let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => mockIsFocused }) }));
jest.mock('../../../utils/navigation', () => ({ navigate: jest.fn() }));

const job = { id: 7, projectId: 107, isAssignment: true, allowComplete: false } as unknown as ProjectAnswer;

function openJob() {
  const store = createStore();
  store.dispatch(setProject(job));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  // The flag comes from the store, as a reload must be able to end the waiting by itself.
  renderHook(() => useAwaitStart(!useAppSelector(({ project }) => project.allowComplete)), { wrapper });
  return store;
}

const answer = (record: ProjectAnswer) => answerRequests({ 'GET /api/3.0/contractors/assignments/7': { data: record } });

test('a job started on another phone is updated when the app becomes active', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener');
  const store = openJob();
  answer({ ...job, startedAt: '2026-01-02T10:00:00Z' } as ProjectAnswer);
  // Takes the listener that was added last, so the test can report a change of the app's state
  // itself.
  const turn = follow.mock.lastCall?.[1];
  await act(async () => turn?.('background'));
  expect(store.getState().project.startedAt).toBeFalsy();
  await act(async () => turn?.('active'));
  expect(store.getState().project.startedAt).toBeTruthy();
});

test('a focused screen reloads the job until it can start', async () => {
  jest.useFakeTimers();
  openJob();
  // Sets the answer, lets exactly one interval pass and returns the number of requests.
  const readsInAMinute = async (record: ProjectAnswer) => {
    const asked = answer(record);
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    return asked.length;
  };

  expect(await readsInAMinute(job)).toBe(1);
  mockIsFocused = false;
  expect(await readsInAMinute(job)).toBe(0);
  mockIsFocused = true;
  AppState.currentState = 'background';
  expect(await readsInAMinute(job)).toBe(0);
  AppState.currentState = 'active';
  expect(await readsInAMinute({ ...job, allowComplete: true })).toBe(1);
  // The previous answer allowed the start, which cleared the timer, so another minute brings no
  // request.
  expect(await readsInAMinute(job)).toBe(0);
  jest.useRealTimers();
});
