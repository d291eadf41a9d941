import AsyncStorage from '@react-native-async-storage/async-storage';
import { orInMemory } from './orInMemory';

/** Key-value storage of the device: plain texts that outlast the app's runs. Nothing secret goes here. */
export const storage = orInMemory({
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, value) => AsyncStorage.setItem(key, value),
  removeItem: (key) => AsyncStorage.removeItem(key),
});
