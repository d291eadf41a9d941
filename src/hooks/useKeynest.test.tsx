/*
 * Runs the hook against a new Redux store, canned server answers and a clock that the tests set
 * themselves. The cases cover how long a stored response is reused, what remains when the request
 * fails, and how the project's dates turn into a validity check and a text.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { ProjectState } from '../reducers/project';
import { createStore } from '../reducers/store';
import { answerRequests } from '../services/answerRequests';
import { useKeynest } from './useKeynest';

const request = 'GET /api/3.0/property-access/availability/KEYNEST/88';
const storeData = { storeName: 'Corner', storeStreetAddress: '5 Via de Luna', storeLatitude: 30, storeLongitude: -87 };

/**
 * The store is created once per `start` call, and each call of the returned function mounts
 * another hook on it, as a further screen would. `fields` override the integration data.
 */
function start(fields: object = {}) {
  const store = createStore();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const project = {
    propertyAccessIntegration: { listing_id: '88', url: 'key', extra_data: JSON.stringify(storeData), ...fields },
    beginTimeIso: '2024-05-03T10:00:00',
    endTimeIso: '2024-05-04T10:00:00',
  } as unknown as ProjectState;
  return () => renderHook(() => useKeynest(project), { wrapper }).result;
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2024-05-03T12:00:00') });
  jest.spyOn(console, 'error').mockImplementation();
});
afterEach(() => jest.useRealTimers());

test('all screens share a response for five minutes', async () => {
  const asked = answerRequests({ [request]: { data: { isAvailable: true, lastUser: '', storeData } } });
  const open = start();
  // `minutes` is added to the current time, so the calls happen 0, 4 and 6 minutes after the
  // first. Only the last exceeds five minutes and raises the total to 2 requests.
  for (const [minutes, requests] of [
    [0, 1],
    [4, 1],
    [2, 2],
  ] as const) {
    jest.setSystemTime(Date.now() + minutes * 60_000);
    const key = open();
    await act(() => key.current.fetchKeyAvailability());
    expect(key.current).toMatchObject({ isAvailable: true, lastUser: undefined, keyNestStoreInfo: storeData });
    expect(asked).toHaveLength(requests);
  }
});

// 'no record' makes `JSON.parse` throw, while the second text parses but lacks the address and
// coordinates that the schema requires. Both end as undefined.
test.each([
  [{}, storeData],
  [{ extra_data: 'no record' }, undefined],
  [{ extra_data: '{"storeName":"Corner"}' }, undefined],
])('a failed request leaves the store from the property data, here with %j', async (fields, expected) => {
  answerRequests({ [request]: 'no connection' });
  const key = start(fields)();
  await act(() => key.current.fetchKeyAvailability());
  expect(key.current).toMatchObject({ isAvailable: false, loading: false });
  expect(key.current.keyNestStoreInfo).toEqual(expected);
});

// The project ends on May 4 at 10:00, so the limit is the start of May 5. That moment itself is
// excluded, whereas May 3 counts from midnight although the project begins at 10:00.
test.each([
  ['2024-05-02T23:59:00', false, 'Available on May 3, 2024'],
  ['2024-05-03T00:00:00', true, 'Expires in May 5, 2024'],
  ['2024-05-04T23:59:00', true, 'Expires in May 5, 2024'],
  ['2024-05-05T00:01:00', false, 'Expires in May 5, 2024'],
])('at %s, `isWithinProject` is %s and the text is "%s"', (now, isWithinProject, text) => {
  jest.setSystemTime(new Date(now));
  const { current } = start()();
  expect(current.isWithinProject()).toBe(isWithinProject);
  expect(current.getAvailabilityText()).toBe(text);
});
