/*
 * Defines the state that a snackbar provider shares with the components below it, and the hook
 * that reads it and throws if there is no provider.
 */
import { createContext, useContext } from 'react';
import type { SnackbarOptions } from '../utils/snackbar';

export type SnackbarState = Omit<SnackbarOptions, 'timeout'> & { visible: boolean; snackbarStyle?: { backgroundColor: string } };

export type SnackbarContextValue = SnackbarState & { openSnackbar: (options?: SnackbarOptions) => void; closeSnackbar: () => void };

/**
 * Has no usable default, so that a missing provider can be told from a hidden snackbar.
 */
export const SnackbarContext = createContext<SnackbarContextValue | undefined>(undefined);

export function useSnackbarContext(): SnackbarContextValue {
  const context = useContext(SnackbarContext);
  if (!context) throw new Error('useSnackbarContext needs a SnackbarProvider above it');
  return context;
}
