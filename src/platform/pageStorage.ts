import { storage } from './storage';

/** Storage that browser tabs don't share. Android has no such tabs, so this is the normal storage. */
export const pageStorage = storage;
