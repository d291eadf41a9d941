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

let open: (options: SnackbarOptions) => void = () => {};

/** The provider offers its snackbar here; gives the way to take it back. */
export function offerSnackbar(opener: (options: SnackbarOptions) => void) {
  open = opener;
  return () => {
    if (open === opener) open = () => {};
  };
}

/** A short message over every screen, for code outside the components. */
export const showSnackbar = (options: SnackbarOptions) => open(options);
