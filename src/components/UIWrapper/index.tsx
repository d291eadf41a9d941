import type { ReactNode } from 'react';
import { useGenericModal } from '../../hooks/useGenericModal';
import { GenericModal } from '../modals/GenericModal';

/** Renders the app-wide dialog of `useGenericModal`. */
export function UIWrapper({ children }: { children: ReactNode }) {
  const { modalProps, closeModal } = useGenericModal();
  return (
    <>
      {modalProps.show !== undefined && <GenericModal close={closeModal} {...modalProps} />}
      {children}
    </>
  );
}
