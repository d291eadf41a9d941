import { type ReactNode, useState } from 'react';
import { GenericModalContext, type GenericModalProps } from '../hooks/useGenericModal';

/** Holds what the app's one dialog shows; `UIWrapper` draws it. */
export function GenericModalProvider({ children }: { children: ReactNode }) {
  const [modalProps, setModalProps] = useState<GenericModalProps>({});
  const openModal = (props: GenericModalProps) => setModalProps({ show: true, ...props });
  const closeModal = () => setModalProps((props) => ({ ...props, show: false }));
  return <GenericModalContext.Provider value={{ modalProps, openModal, closeModal }}>{children}</GenericModalContext.Provider>;
}
