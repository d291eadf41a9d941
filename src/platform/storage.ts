import AsyncStorage from '@react-native-async-storage/async-storage';
import { orInMemory } from './orInMemory';

/** Key-value storage that outlasts a restart of the app. Not for secrets. */
export const storage = orInMemory({
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
});
