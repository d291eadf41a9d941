import { getNetworkStateAsync } from 'expo-network';

/** How the device is connected: "wifi", "cellular", "none", "unknown" … */
export const connectionType = async (): Promise<string> => (await getNetworkStateAsync()).type?.toLowerCase() ?? 'unknown';
