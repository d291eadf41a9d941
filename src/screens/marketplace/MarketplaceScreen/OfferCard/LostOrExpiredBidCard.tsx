import { Dot } from '../../../../components/Dot';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';
import type { OfferCardProps } from '.';
import { BidCard } from './BidCard';

/** A bid is lost if the host chose another cleaner, and expired if the host didn't decide in time. */
export function LostOrExpiredBidCard(props: OfferCardProps) {
  const t = useT();
  const isExpired = props.offer.offerType === 'expired';
  return (
    <BidCard
      {...props}
      isOver
      sign={<Dot color={isExpired ? themeColors.gray : themeColors.red} />}
      status={t(`marketplaceFlow.details.${isExpired ? 'status.expired' : 'lostBid'}`)}
    />
  );
}
