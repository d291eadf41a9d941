import { OutdatedError } from '../../../platform/outdated';
import { webPages } from '../../../utils/webPages';

/** The server requires a newer version of the app. */
export class MinimumVersionCheckError extends OutdatedError {
  name = 'MinimumVersionCheckError';
  storeLink = webPages.cleanerApp;
}

/** The device couldn't log in without a password. */
export class SessionLoginError extends Error {
  name = 'SessionLoginError';
}

/** The credentials are valid, but the account isn't a cleaner's. Most likely it's a host's. */
export class NotACleanerError extends Error {
  name = 'NotACleanerError';
}
