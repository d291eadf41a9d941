import { addNetworkStateListener, getNetworkStateAsync, type NetworkStateType } from 'expo-network';

/** How the device is connected: "wifi", "cellular", "none", "unknown" … */
export const connectionType = async (): Promise<string> => (await getNetworkStateAsync()).type?.toLowerCase() ?? 'unknown';

/**
 * Tells what a browser's window tells its libraries: when the connection goes and when there is one again.
 * One of another kind ends what ran over the first. Gives the way to stop.
 */
export function onNetworkChange(listener: (change: 'offline' | 'online') => void): () => void {
  let known: NetworkStateType | undefined;
  const subscription = addNetworkStateListener(({ type, isConnected }) => {
    // The phone also tells of each change of the signal.
    if (type === known) return;
    if (known) listener('offline');
    if (isConnected) listener('online');
    known = type;
  });
  return () => subscription.remove();
}
