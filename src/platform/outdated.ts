/** Thrown when only a newer release can continue, e.g. because the server lacks the scripts of this one. */
export class OutdatedError extends Error {
  name = 'OutdatedError';
}
