import { type ReactNode, useRef, useState } from 'react';
import { useDeviceEvent } from '../hooks/useDeviceEvent';
import { GenericModalContext, type GenericModalProps } from '../hooks/useGenericModal';

/** Holds the props of the app's only dialog; `UIWrapper` renders it. */
export function GenericModalProvider({ children }: { children: ReactNode }) {
  const [modalProps, setModalProps] = useState<GenericModalProps>({});
  /** The dialog whose buttons are active. A double tap's second press comes before the dialog has disappeared, and must do nothing. */
  const asking = useRef<GenericModalProps>(undefined);

  const openModal = (props: GenericModalProps) => {
    asking.current = props;
    const buttons = props.buttons?.map((button) => ({
      ...button,
      action: () => {
        if (asking.current === props) button.action?.();
      },
    }));
    setModalProps({ show: true, ...props, buttons });
    return () => {
      if (asking.current === props) closeModal();
    };
  };
  const closeModal = () => {
    asking.current = undefined;
    setModalProps((props) => ({ ...props, show: false }));
  };

  // The server may end the session while the dialog is open, which would then cover the log-in.
  useDeviceEvent('onLogout', closeModal);

  return <GenericModalContext.Provider value={{ modalProps, openModal, closeModal }}>{children}</GenericModalContext.Provider>;
}
