/*
 * Shows a sent bid as a BidCard with a pulsating clock, and takes the status text from the offer's
 * expiry through useExpiry.
 */
import { PulsatingIcon } from '../../../../components/PulsatingIcon';
import { useExpiry } from '../../../../hooks/useExpiry';
import { themeColors } from '../../../../utils/themeColors';
import type { OfferCardProps } from '.';
import { BidCard } from './BidCard';

export const BidSentCard = (props: OfferCardProps) => (
  <BidCard {...props} sign={<PulsatingIcon icon="clock" color={themeColors.red} />} status={useExpiry(props.offer)} />
);
