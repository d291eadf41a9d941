import type { OfferCardProps } from '.';
import { CardBody } from './CardBody';
import { CardFrame } from './CardFrame';

/** Shown to cleaners who haven't joined the marketplace. */
export const TeaserOfferCard = ({ offer, onOfferPress }: OfferCardProps) => (
  <CardFrame>
    <CardBody offer={offer} onPress={onOfferPress} />
  </CardFrame>
);
