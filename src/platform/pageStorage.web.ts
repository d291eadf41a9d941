/*
 * Puts the tab's storage behind async functions, so that errors reach callers as rejections.
 */
import { tabStorage } from './storage.web';

export const pageStorage = {
  getItem: async (key: string) => tabStorage.getItem(key),
  setItem: async (key: string, value: string) => tabStorage.setItem(key, value),
  removeItem: async (key: string) => tabStorage.removeItem(key),
};
