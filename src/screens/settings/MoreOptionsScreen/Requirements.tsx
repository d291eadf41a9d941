import { MarketplaceRequirements } from '../../../components/MarketplaceRequirements';
import { PayoutAccountBanner } from '../../../components/PayoutAccountBanner';
import { useAppSelector } from '../../../reducers/store';
import { CANT_BID_TYPES } from '../../../utils/requirements/cantBid';

/** Missing requirements for the marketplace. If the first one is a disabled payout account, only a banner about it is shown. */
export function Requirements() {
  const [first, ...others] = useAppSelector((state) => state.contractor.missingRequirements);
  if (!first) return null;
  if (first.requirement === CANT_BID_TYPES.PAYMENT_ACCOUNT) return <PayoutAccountBanner />;
  const isMigrationAlone = others.length === 0 && first.requirement === CANT_BID_TYPES.STRIPE_EXPRESS_MIGRATION;
  return !isMigrationAlone && <MarketplaceRequirements p="0" bg="transparent" />;
}
