import { addNetworkStateListener, getNetworkStateAsync, type NetworkState, type NetworkStateType } from 'expo-network';

/** Returns "wifi", "cellular", "none", "unknown" etc. */
export async function connectionType(): Promise<string> {
  const { type, isConnected, isInternetReachable } = await getNetworkStateAsync();
  // Without a connection, Android 8 and 9 report the type "UNKNOWN".
  return isConnected || isInternetReachable ? (type?.toLowerCase() ?? 'unknown') : 'none';
}

type Listener = (change: 'offline' | 'online') => void;

const listeners = new Set<Listener>();
const tell = (change: 'offline' | 'online') => {
  for (const listener of [...listeners]) listener(change);
};

let known: NetworkStateType | undefined;
const follow = ({ type, isConnected }: NetworkState) => {
  // Android also reports changes of the signal.
  if (type === known) return;
  if (known) tell('offline');
  known = type;
  if (isConnected) tell('online');
};

/** All listeners share one subscription. With its own, a new listener would mistake the current network for a new one. */
let isFollowed = false;

/**
 * Reports when the device goes offline or online. A switch from Wi-Fi to mobile data reports both, because it breaks open connections.
 * Returns a function that unsubscribes.
 */
export function onNetworkChange(listener: Listener): () => void {
  if (!isFollowed) addNetworkStateListener(follow);
  isFollowed = true;
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
