import { PulsatingIcon } from '../../../../components/PulsatingIcon';
import { useFromNow } from '../../../../hooks/useFromNow';
import { useT } from '../../../../hooks/useT';
import { themeColors } from '../../../../utils/themeColors';
import type { OfferCardProps } from '.';
import { BidCard } from './BidCard';

/** The host hasn't answered yet. */
export function BidSentCard(props: OfferCardProps) {
  const t = useT();
  const fromNow = useFromNow();
  const { expired, expiresAt } = props.offer;
  return (
    <BidCard
      {...props}
      sign={<PulsatingIcon icon="clock" color={themeColors.red} />}
      status={`${t(expired ? 'expired' : 'expires')} ${fromNow(expiresAt)}`}
    />
  );
}
