import * as SecureStore from 'expo-secure-store';
import { orInMemory } from './orInMemory';

/** The phone's protected storage, readable only by this app on this phone. */
export const secureStorage = orInMemory({
  async getItem(key) {
    try {
      return await SecureStore.getItemAsync(key);
    } catch (error) {
      // With its key gone, a value stays unreadable: the cleaner logs in anew, and it is written again.
      console.warn(`${key} can not be read:`, error);
      return null;
    }
  },
  setItem: (key, value) => SecureStore.setItemAsync(key, value),
  removeItem: (key) => SecureStore.deleteItemAsync(key),
});
