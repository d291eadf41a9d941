import { IconPill } from '../../../../components/IconPill';
import { InstantBidIcon } from '../../../../components/InstantBidIcon';
import { useT } from '../../../../hooks/useT';

/** Marks a bid that the server has sent for the cleaner. */
export function InstantBidPill() {
  const t = useT();
  return <IconPill icon={<InstantBidIcon />} text={t('marketplaceOffers.instantBids.instantBid')} />;
}
