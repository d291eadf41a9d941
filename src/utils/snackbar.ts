import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type SnackbarType = 'error' | 'warning' | 'success' | 'info';

export type SnackbarOptions = {
  message?: string | ReactElement;
  type?: SnackbarType;
  /** In milliseconds (default: 4000). */
  timeout?: number;
  /** Called when the cleaner closes the message, but not after the timeout. */
  afterCloseSnackbar?: () => void;
  isBottom?: boolean;
  textButtonClose?: string;
  textStyle?: StyleProp<TextStyle>;
  icon?: GlyphName;
};

type Opener = (options: SnackbarOptions) => void;

type FailureRemover = (failedAt?: number) => void;

const nothing = () => {};
let open: Opener = nothing;
let removeFailure: FailureRemover = nothing;

/** Registers the provider's snackbar. Returns a function that removes it. */
export function registerSnackbar(opener: Opener, failureRemover: FailureRemover = nothing) {
  open = opener;
  removeFailure = failureRemover;
  return () => {
    if (open === opener) open = removeFailure = nothing;
  };
}

/** Shows a short message above all screens. For code outside components. */
export const showSnackbar = (options: SnackbarOptions) => open(options);

/** Hides an error message after the action has succeeded after all. With `failedAt`, only hides a message from that moment. */
export const takeFailureAway: FailureRemover = (failedAt) => removeFailure(failedAt);
