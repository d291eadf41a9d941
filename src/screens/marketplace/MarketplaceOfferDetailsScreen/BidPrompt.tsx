import { EmailAndPhoneConfirmationPrompt } from '../../../components/EmailAndPhoneConfirmationPrompt';
import { MarketplaceRequirements } from '../../../components/MarketplaceRequirements';
import { StripePaymentsDisabledBanner } from '../../../components/StripePaymentsDisabledBanner';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { useAppSelector } from '../../../reducers/store';
import { isMigrationAlone } from '../../../utils/requirements/bidGates';

type BidPromptProps = {
  offer: SelectedMarketplaceRequest;
  showConfirmation: (sheet?: 'email' | 'phone') => void;
  setLoading: (isLoading: boolean) => void;
};

/** Shows only the first thing that still prevents the cleaner from bidding. */
export function BidPrompt({ offer, showConfirmation, setLoading }: BidPromptProps) {
  const { isMarketplaceCleaner, emailConfirmed, phoneConfirmed, missingRequirements, isStripeAccountEnabled } = useAppSelector(
    (state) => state.contractor,
  );
  const isOpen = offer.offerType === 'pending' || offer.offerType === 'bid_sent';
  if (!isMarketplaceCleaner || offer.isOfferFromAdmin) return null;
  if (isOpen && (!emailConfirmed || !phoneConfirmed)) return <EmailAndPhoneConfirmationPrompt p="2" modalHandler={showConfirmation} />;
  if (isMigrationAlone(missingRequirements)) return null;
  if (missingRequirements.length > 0) return <MarketplaceRequirements p="2" updateExternalLoader={setLoading} />;
  return isStripeAccountEnabled || !isOpen ? null : <StripePaymentsDisabledBanner p="2" setLoading={setLoading} />;
}
