import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { deviceEvents } from '../../../utils/deviceEvents';
import { useLookAgain } from './useLookAgain';

test.each([
  [5, 0],
  [120, 1],
])('who was away for %s minutes finds home and the offers loaded anew %s times, and the jobs in their place', (minutes, times) => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  const follow = jest.spyOn(AppState, 'addEventListener');
  const heard: string[] = [];
  const events = ['RefreshOffersAndBids', 'ReloadList'] as const;
  const stops = events.map((event) => deviceEvents.on(event, () => heard.push(event)));
  renderHook(() => useLookAgain(() => heard.push('home')));
  const turn = (state: AppStateStatus) => act(() => follow.mock.lastCall?.[1](state));
  turn('background');
  jest.advanceTimersByTime(minutes * 60_000);
  turn('active');
  expect(heard).toEqual(times ? ['home', 'RefreshOffersAndBids'] : []);
  for (const stop of stops) stop();
  jest.useRealTimers();
});
