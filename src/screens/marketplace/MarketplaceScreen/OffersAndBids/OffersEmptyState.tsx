import { useT } from '../../../../hooks/useT';
import { BiddingTips } from '../BiddingTips';
import { EmptyStateCard } from '../EmptyStateCard';

export function OffersEmptyState({ showBadgeTips = true }: { showBadgeTips?: boolean }) {
  const t = useT();
  const text = (key: string) => t(`marketplaceFlow.listingEmptyStates.offersAndBids.${key}`);
  return (
    <EmptyStateCard title={text('title')} text={text('description')}>
      <BiddingTips type="BID_FASTER" />
      {showBadgeTips && <BiddingTips type="COMPLETED_PROJECTS" withDivider />}
    </EmptyStateCard>
  );
}
