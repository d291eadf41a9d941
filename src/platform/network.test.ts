import { addNetworkStateListener, type NetworkState } from 'expo-network';
import { onNetworkChange } from './network';

jest.mock('expo-network', () => ({ addNetworkStateListener: jest.fn(() => ({ remove: jest.fn() })) }));

test('a way from Wi-Fi to the mobile network is a loss and a new connection; a change of the signal is neither', () => {
  const changes: string[] = [];
  onNetworkChange((change) => changes.push(change));
  const tell = jest.mocked(addNetworkStateListener).mock.calls[0]?.[0];

  for (const type of ['WIFI', 'WIFI', 'CELLULAR', 'NONE', 'WIFI']) tell?.({ type, isConnected: type !== 'NONE' } as NetworkState);
  expect(changes).toEqual(['online', 'offline', 'online', 'offline', 'offline', 'online']);
});
