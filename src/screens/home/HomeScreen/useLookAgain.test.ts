import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus, Platform } from 'react-native';
import { deviceEvents } from '../../../utils/deviceEvents';
import { useLookAgain } from './useLookAgain';

test.each([
  [[5], 0],
  [[120], 1],
  [[10, 10], 1],
  [[10, 10, 10], 1],
  [[3], 1, 'web'],
])('after %j minutes in the background, home and offers reload %s times, the job lists never', (absences, times, system = 'android') => {
  jest.replaceProperty(Platform, 'OS', system as 'web');
  jest.useFakeTimers();
  AppState.currentState = 'active';
  const follow = jest.spyOn(AppState, 'addEventListener');
  const heard: string[] = [];
  const events = ['RefreshOffersAndBids', 'ReloadList'] as const;
  const stops = events.map((event) => deviceEvents.on(event, () => heard.push(event)));
  renderHook(() => useLookAgain(() => heard.push('home')));
  const turn = (state: AppStateStatus) => act(() => follow.mock.lastCall?.[1](state));
  for (const minutes of absences) {
    turn('background');
    jest.advanceTimersByTime(minutes * 60_000);
    turn('active');
  }
  expect(heard).toEqual(times ? ['home', 'RefreshOffersAndBids'] : []);
  for (const stop of stops) stop();
  jest.useRealTimers();
});
