import { Dot } from '../../../../components/Dot';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';
import type { OfferCardProps } from '.';
import { BidCard } from './BidCard';

/** It is over: the host chose somebody else, or nobody. */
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
