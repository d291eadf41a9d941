/** The server has a newer release of the app, and no longer the scripts of this one. */
export class OutdatedError extends Error {
  name = 'OutdatedError';
}
