import { useState } from 'react';
import { useAppSelector } from '../reducers/store';

/** Dialogs that block an action. `currentModal` may also name one of the screen's own dialogs. */
export type ConfirmationModalState = {
  currentModal: string | null;
  /** Opens once the current dialog is hidden. */
  nextModal: 'email' | 'phone' | null;
  /** Whether the sheet starts with its form, even if a confirmation was already sent. */
  openModalFromFirstStep?: boolean;
};

/** State for actions that need a confirmed e-mail address and phone number. The screen must render `ConfirmationActionBlockModal`. */
export function useEmailAndPhoneConfirmation() {
  const { emailConfirmed, phoneConfirmed, phoneNumber } = useAppSelector((state) => state.contractor);
  const [modalState, setModalState] = useState<ConfirmationModalState>({ currentModal: null, nextModal: null });
  const [newPhoneNumber, setNewPhoneNumber] = useState(phoneNumber);
  const [keepShowingPhoneAndEmailConfirmationModals, setKeepShowingPhoneAndEmailConfirmationModals] = useState(
    !emailConfirmed || !phoneConfirmed,
  );

  /** Opens a dialog if a confirmation is missing. Returns whether the action has to wait for it. */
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
