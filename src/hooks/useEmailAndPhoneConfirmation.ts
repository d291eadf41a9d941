import { useState } from 'react';
import { useAppSelector } from '../reducers/store';

/** The dialogs that stand before an action: `currentModal` may also name one of the screen's own. */
export type ConfirmationModalState = {
  currentModal: string | null;
  /** Opens once the current one has disappeared. */
  nextModal: 'email' | 'phone' | null;
  /** The sheet begins with its form, whatever was sent before. */
  openModalFromFirstStep?: boolean;
};

/** For a screen with actions that need a confirmed e-mail address and phone number; it draws a `ConfirmationActionBlockModal`. */
export function useEmailAndPhoneConfirmation() {
  const { emailConfirmed, phoneConfirmed, phoneNumber } = useAppSelector((state) => state.contractor);
  const [modalState, setModalState] = useState<ConfirmationModalState>({ currentModal: null, nextModal: null });
  const [newPhoneNumber, setNewPhoneNumber] = useState(phoneNumber);
  const [keepShowingPhoneAndEmailConfirmationModals, setKeepShowingPhoneAndEmailConfirmationModals] = useState(
    !emailConfirmed || !phoneConfirmed,
  );

  /** Asks for what is missing, and tells whether something is: the action then has to wait. */
  const blockUntilConfirmed = () => {
    if (emailConfirmed && phoneConfirmed) return false;
    const areBothMissing = !emailConfirmed && !phoneConfirmed;
    setModalState({
      currentModal: areBothMissing ? 'confirmationMissing' : emailConfirmed ? 'phone' : 'email',
      nextModal: null,
      openModalFromFirstStep: !areBothMissing,
    });
    return true;
  };

  return {
    modalState,
    setModalState,
    blockUntilConfirmed,
    newPhoneNumber,
    setNewPhoneNumber,
    keepShowingPhoneAndEmailConfirmationModals,
    setKeepShowingPhoneAndEmailConfirmationModals,
  };
}
