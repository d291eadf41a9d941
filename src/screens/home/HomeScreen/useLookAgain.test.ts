import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { deviceEvents } from '../../../utils/deviceEvents';
import { useLookAgain } from './useLookAgain';

test.each([
  [5, 0],
  [120, 1],
])('who was away for %s minutes finds the lists loaded anew %s times', (minutes, times) => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  const follow = jest.spyOn(AppState, 'addEventListener');
  const reload = jest.fn();
  const stop = deviceEvents.on('ReloadList', reload);
  renderHook(useLookAgain);
  const turn = (state: AppStateStatus) => act(() => follow.mock.lastCall?.[1](state));
  turn('background');
  jest.advanceTimersByTime(minutes * 60_000);
  turn('active');
  expect(reload).toHaveBeenCalledTimes(times);
  stop();
  jest.useRealTimers();
});
