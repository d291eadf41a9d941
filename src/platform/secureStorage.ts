import * as SecureStore from 'expo-secure-store';
import { orInMemory } from './orInMemory';

/** Encrypted storage that only this app on this device can read. */
export const secureStorage = orInMemory({
  async getItem(key) {
    try {
      return await SecureStore.getItemAsync(key);
    } catch (error) {
      // If the device has lost the encryption key, the value can't be recovered. The next log-in stores it again.
      console.warn(`${key} can not be read:`, error);
      return null;
    }
  },
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
});
