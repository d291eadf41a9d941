/*
 * Decides whether a cleaner's bid may proceed, and holds the state of the dialogs that appear when
 * it may not. `bid` checks the email and phone confirmation first, then asks `findBlock` about the
 * stored contractor, and navigates only if neither objects. The `modals` object carries this state
 * to the component that renders the dialogs.
 */
import { useState } from 'react';
import { useAppSelector } from '../reducers/store';
import { navigate } from '../utils/navigation';
import type { BidGate } from '../utils/requirements/bidGates';
import { CANT_BID_TYPES, type CantBidType } from '../utils/requirements/cantBid';
import { useEmailAndPhoneConfirmation } from './useEmailAndPhoneConfirmation';
import { useStripeExpressAccountLink } from './useStripeExpressAccountLink';

/** Opens the bidding screen, or a dialog about a missing requirement. The screen must render `BidGateModals`. */
export function useBidGate(findBlock: BidGate, setLoading: (isLoading: boolean) => void) {
  const contractor = useAppSelector((state) => state.contractor);
  const confirmation = useEmailAndPhoneConfirmation();
  const { loadingAccountLink, openStripeExpressUpdateModal } = useStripeExpressAccountLink({ setLoading });
  const [block, setBlock] = useState<CantBidType>();
  // Kept apart from `block`, because closing the dialog only resets this flag and leaves the last
  // reason in place.
  const [isBlockShown, setIsBlockShown] = useState(false);
  const [waitingOfferId, setWaitingOfferId] = useState<number>();

  /** Offers that Zelmo's administrators have created have no requirements. */
  const bid = (offerId: number, isCreatedByAdmin: boolean, params: { isOutside?: true } = {}) => {
    if (!isCreatedByAdmin) {
      if (confirmation.blockUntilConfirmed()) return;
      const found = findBlock(contractor);
      if (found === CANT_BID_TYPES.STRIPE_EXPRESS_MIGRATION) {
        // This block opens the payout account update instead of the general dialog. The offer's id
        // is remembered so that `offerWithLoadingLink` can name it while the link loads.
        setWaitingOfferId(offerId);
        openStripeExpressUpdateModal();
        return;
      }
      if (found) {
        setBlock(found);
        setIsBlockShown(true);
        return;
      }
    }
    navigate('MarketplaceOfferBiddingScreen', { offerId, ...params });
  };

  return {
    bid,
    /** The offer whose bid waits while the link to the payout account loads. */
    offerWithLoadingLink: loadingAccountLink ? waitingOfferId : undefined,
    // Called without an argument, this sets both modals to null.
    showConfirmation: (currentModal: 'email' | 'phone' | undefined = undefined) =>
      confirmation.setModalState({ currentModal: currentModal ?? null, nextModal: null }),
    modals: { confirmation, block, isBlockShown, closeBlock: () => setIsBlockShown(false), setLoading },
  };
}

export type BidGateModalsProps = ReturnType<typeof useBidGate>['modals'];
