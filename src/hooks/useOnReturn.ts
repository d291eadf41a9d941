import { useOnComeback } from './useOnComeback';
import { useOnFocus } from './useOnFocus';

/** Runs whenever the cleaner is back at the screen: from another one, with the whole app, or with the connection. */
export function useOnReturn(run: () => void) {
  useOnFocus(run);
  useOnComeback(run);
}
