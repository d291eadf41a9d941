import { useOnComeback } from './useOnComeback';
import { useOnFocus } from './useOnFocus';

/** Calls `run` when the screen gets the focus, when the app becomes active and when the device is online again. */
export function useOnReturn(run: () => void) {
  useOnFocus(run);
  useOnComeback(run);
}
