import { addNetworkStateListener, getNetworkStateAsync, type NetworkState, type NetworkStateType } from 'expo-network';

/** How the device is connected: "wifi", "cellular", "none", "unknown" … */
export const connectionType = async (): Promise<string> => (await getNetworkStateAsync()).type?.toLowerCase() ?? 'unknown';

type Listener = (change: 'offline' | 'online') => void;

const listeners = new Set<Listener>();
const tell = (change: 'offline' | 'online') => {
  for (const listener of [...listeners]) listener(change);
};

let known: NetworkStateType | undefined;
const follow = ({ type, isConnected }: NetworkState) => {
  // The phone also tells of each change of the signal.
  if (type === known) return;
  if (known) tell('offline');
  known = type;
  if (isConnected) tell('online');
};

/** One for all who listen: a new one would be told of the network that has been there all along. */
let isFollowed = false;

/**
 * Tells what a browser's window tells its libraries: when the connection goes and when there is one again.
 * One of another kind ends what ran over the first. Gives the way to stop.
 */
export function onNetworkChange(listener: Listener): () => void {
  if (!isFollowed) addNetworkStateListener(follow);
  isFollowed = true;
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
