/*
 * Checks how raw network states become "offline" and "online" reports, and how the connection gets
 * its name. The mocked expo-network keeps the listeners it is given, and `tell` sends them states
 * as the device would.
 */
import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network';
import { connectionType, onNetworkChange } from './network';

jest.mock('expo-network', () => ({ addNetworkStateListener: jest.fn(() => ({ remove: jest.fn() })), getNetworkStateAsync: jest.fn() }));

/**
 * Calls every registered listener, so a second subscription to expo-network would show up as
 * repeated reports.
 */
const tell = (...types: string[]) => {
  for (const type of types)
    for (const [listener] of jest.mocked(addNetworkStateListener).mock.calls)
      listener({ type, isConnected: type !== 'NONE' } as NetworkState);
};

test('reports only changes of the network type, even to listeners that subscribe later', () => {
  const changes: string[] = [];
  onNetworkChange((change) => changes.push(change));
  tell('WIFI', 'WIFI');
  const heardLater: string[] = [];
  const stop = onNetworkChange((change) => heardLater.push(change));
  tell('WIFI');
  expect(heardLater).toEqual([]);
  tell('CELLULAR');
  expect(heardLater).toEqual(['offline', 'online']);
  stop();
  // Two types after CELLULAR: NONE gives "offline" alone, then WIFI gives "offline" and "online",
  // since leaving any known type counts as a break.
  tell('NONE', 'WIFI');
  expect(heardLater).toHaveLength(2);
  expect(changes).toEqual(['online', 'offline', 'online', 'offline', 'offline', 'online']);
});

test.each([
  ['WIFI', true, false, 'wifi'],
  ['UNKNOWN', false, true, 'unknown'],
  ['UNKNOWN', false, false, 'none'],
])('of type %s, connected %s and reachable %s, the connection is "%s"', async (type, isConnected, isInternetReachable, expected) => {
  // UNKNOWN becomes "none" only if the device is neither connected nor able to reach the internet.
  jest.mocked(getNetworkStateAsync).mockResolvedValue({ type, isConnected, isInternetReachable } as NetworkState);
  expect(await connectionType()).toBe(expected);
});
