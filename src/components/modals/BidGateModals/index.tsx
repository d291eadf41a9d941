import type { BidGateModalsProps } from '../../../hooks/useBidGate';
import { useAppSelector } from '../../../reducers/store';
import { CantBidModal } from '../CantBidModal';
import { ConfirmationActionBlockModal } from '../ConfirmationActionBlockModal';

/** Dialogs for everything that can keep the cleaner from bidding. */
export function BidGateModals({ confirmation, block, isBlockShown, closeBlock, setLoading }: BidGateModalsProps) {
  const requirements = useAppSelector((state) => state.contractor.missingRequirements);
  const { newPhoneNumber, modalState, setModalState } = confirmation;
  return (
    <>
      <ConfirmationActionBlockModal newPhoneNumber={newPhoneNumber} modalState={modalState} setModalState={setModalState} />
      <CantBidModal show={isBlockShown} close={closeBlock} modalType={block} requirements={requirements} setLoading={setLoading} />
    </>
  );
}
