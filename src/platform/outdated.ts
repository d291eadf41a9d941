/** Thrown when the server has only the scripts of a newer release. */
export class OutdatedError extends Error {
  name = 'OutdatedError';
}
