import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { GenericModalContext, type GenericModalProps } from '../hooks/useGenericModal';
import { deviceEvents } from '../utils/deviceEvents';

/** Holds what the app's one dialog shows; `UIWrapper` draws it. */
export function GenericModalProvider({ children }: { children: ReactNode }) {
  const [modalProps, setModalProps] = useState<GenericModalProps>({});
  /** The one that takes an answer. The second tap of two quick ones comes before the dialog has gone, and does nothing. */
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

  // The platform may end the session while the dialog asks: it would lie over the log-in.
  const closeAtLogOut = useEffectEvent(closeModal);
  useEffect(() => deviceEvents.on('onLogout', () => closeAtLogOut()), []);

  return <GenericModalContext.Provider value={{ modalProps, openModal, closeModal }}>{children}</GenericModalContext.Provider>;
}
