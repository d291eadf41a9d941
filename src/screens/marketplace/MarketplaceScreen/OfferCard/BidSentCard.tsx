import { PulsatingIcon } from '../../../../components/PulsatingIcon';
import { useExpiry } from '../../../../hooks/useExpiry';
import { themeColors } from '../../../../utils/themeColors';
import type { OfferCardProps } from '.';
import { BidCard } from './BidCard';

/** The host hasn't answered yet. */
export const BidSentCard = (props: OfferCardProps) => (
  <BidCard {...props} sign={<PulsatingIcon icon="clock" color={themeColors.red} />} status={useExpiry(props.offer)} />
);
