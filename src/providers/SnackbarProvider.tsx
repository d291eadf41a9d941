import { ModalTopLayerContext, useIsModalOpen } from '@brcv/brindlecove-shared-react/Modal';
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { SharedSnackbar } from '../components/SharedSnackbar';
import { SnackbarContext, type SnackbarState } from '../hooks/useSnackbarContext';
import { registerSnackbar, type SnackbarOptions, type SnackbarType } from '../utils/snackbar';
import { themeColors } from '../utils/themeColors';

const colors: Record<SnackbarType, string> = {
  error: themeColors.red,
  warning: themeColors.warning,
  success: themeColors.success,
  info: themeColors.deepBlue,
};

/** Owns the app's only snackbar. While a modal covers the screens, the topmost one renders it. */
export function SnackbarProvider({ children }: { children: ReactNode }) {
  const [state, setState] = useState<SnackbarState>({ visible: false, message: '' });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const openedAt = useRef(0);
  const isModalOpen = useIsModalOpen();

  const closeSnackbar = () => {
    clearTimeout(timer.current);
    setState((current) => ({ ...current, visible: false }));
  };

  const openSnackbar = ({ type = 'error', timeout = 4000, message = '', textButtonClose = 'X ', ...options }: SnackbarOptions = {}) => {
    clearTimeout(timer.current);
    openedAt.current = Date.now();
    setState({
      ...options,
      type,
      visible: true,
      message,
      textButtonClose,
      snackbarStyle: { backgroundColor: colors[type] ?? colors.error },
    });
    timer.current = setTimeout(() => setState((current) => ({ ...current, visible: false, message: '' })), timeout);
  };

  const openFromOutside = useEffectEvent(openSnackbar);
  // A layout effect, because the first requests of the screens may fail before other effects run.
  useLayoutEffect(() => {
    const takeFailureAway = (failedAt = openedAt.current) => {
      const delay = openedAt.current - failedAt;
      // Some failures show no message. Only a message shown within a second after the failure can be about it.
      if (delay >= 0 && delay < 1000) setState((current) => (current.type === 'error' ? { ...current, visible: false } : current));
    };
    return registerSnackbar((options) => openFromOutside(options), takeFailureAway);
  }, []);
  useEffect(() => () => clearTimeout(timer.current), []);

  return (
    <SnackbarContext.Provider value={{ ...state, openSnackbar, closeSnackbar }}>
      <ModalTopLayerContext.Provider value={SharedSnackbar}>
        {children}
        {!isModalOpen && <SharedSnackbar />}
      </ModalTopLayerContext.Provider>
    </SnackbarContext.Provider>
  );
}
