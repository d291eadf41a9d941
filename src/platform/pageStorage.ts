import { storage } from './storage';

/** For what two pages of a browser mustn't share; a phone shows the app once. */
export const pageStorage = storage;
