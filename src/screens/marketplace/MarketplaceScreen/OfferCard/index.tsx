import type { ComponentType } from 'react';
import type { OfferAnswer, OfferType } from '../../../../services/marketplace';
import { AcceptedBidCard } from './AcceptedBidCard';
import { BidSentCard } from './BidSentCard';
import { LostOrExpiredBidCard } from './LostOrExpiredBidCard';
import { NewOfferCard } from './NewOfferCard';
import { TeaserOfferCard } from './TeaserOfferCard';

export type OfferCardProps = {
  offer: OfferAnswer;
  testIdIndex?: number;
  onOfferPress?: () => void;
  goToOfferBiddingScreen?: (offerId: number, isCreatedByAdmin: boolean) => void;
  showRejectOfferModal?: (offer: OfferAnswer) => void;
  /** Whether the bid is waiting for the link to the cleaner's payout account. */
  loadingAccountLink?: boolean;
};

const cards: Readonly<Record<OfferType, ComponentType<OfferCardProps>>> = {
  teased: TeaserOfferCard,
  pending: NewOfferCard,
  bid_sent: BidSentCard,
  accepted: AcceptedBidCard,
  lost: LostOrExpiredBidCard,
  expired: LostOrExpiredBidCard,
};

export function OfferCard(props: OfferCardProps) {
  const { offerType } = props.offer;
  const Card = Object.hasOwn(cards, offerType) ? cards[offerType] : undefined;
  return Card ? <Card {...props} /> : null;
}
