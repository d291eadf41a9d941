import type { GlyphName } from '@brcv/brindlecove-shared-react/Icon';
import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type SnackbarType = 'error' | 'warning' | 'success' | 'info';

export type SnackbarOptions = {
  message?: string | ReactElement;
  type?: SnackbarType;
  /** How long it shows, in milliseconds; 4000 when not given. */
  timeout?: number;
  /** Runs after the cleaner has closed it, not when it goes by itself. */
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

/** The provider offers its snackbar here; gives the way to take it back. */
export function offerSnackbar(opener: Opener, failureRemover: FailureRemover = nothing) {
  open = opener;
  removeFailure = failureRemover;
  return () => {
    if (open === opener) open = removeFailure = nothing;
  };
}

/** A short message over every screen, for code outside the components. */
export const showSnackbar = (options: SnackbarOptions) => open(options);

/** What went wrong has been done meanwhile: the message about it goes, if it still shows. With `failedAt` only one that came right then. */
export const takeFailureAway: FailureRemover = (failedAt) => removeFailure(failedAt);
