/*
 * Checks with fake timers that the bid bounds start with the defaults, survive a failed request
 * and are replaced once a repeated request succeeds.
 */
import { act, renderHook } from '@testing-library/react-native';
import { answerRequests } from '../services/answerRequests';
import { useBids } from './useBids';

jest.useFakeTimers();
jest.spyOn(console, 'error').mockImplementation();

test('bounds that failed to load are requested again', async () => {
  const request = 'GET /api/3.0/property-contractor/get-min-max-bid-value';
  answerRequests({ [request]: 'no connection' });
  const { result } = renderHook(() => useBids({ isFromMarketplace: true }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current).toEqual({ minBidValue: 10, maxBidValue: 999.99 });

  answerRequests({ [request]: { data: { data: { min_bid: 1000, max_bid: 99999 } } } });
  // Nothing calls the hook again here: advancing the time is what lets its own repetition run,
  // which has to happen within these five seconds.
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(result.current).toEqual({ minBidValue: 1000, maxBidValue: 99999 });
});
