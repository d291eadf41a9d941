import { webPages } from '../../../utils/webPages';

/** The platform no longer works with this version of the app. */
export class MinimumVersionCheckError extends Error {
  name = 'MinimumVersionCheckError';
  storeLink = webPages.cleanerApp;
}

/** The device couldn't log in by itself. */
export class SessionLoginError extends Error {
  name = 'SessionLoginError';
}

/** The log-in is right, but somebody else's: a host's, most likely. */
export class NotACleanerError extends Error {
  name = 'NotACleanerError';
}
