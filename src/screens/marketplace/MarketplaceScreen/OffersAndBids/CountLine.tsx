import { BCText } from '@brcv/brindlecove-shared-react';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';

/** E.g. "You have 2 New Offers and 1 Pending Bid." */
export function CountLine() {
  const t = useT();
  const isMarketplaceCleaner = useAppSelector((state) => state.contractor.isMarketplaceCleaner);
  const { newOffersCount, pendingBidsCount } = useAppSelector((state) => state.offers);
  if (pendingBidsCount <= 0 && !(isMarketplaceCleaner && newOffersCount > 0)) return null;

  const counted = [
    newOffersCount > 0 && t('marketplaceFlow.newOffers', { count: newOffersCount }),
    pendingBidsCount > 0 && t('marketplaceFlow.pendingBids', { count: pendingBidsCount }),
  ].filter(Boolean);
  return <BCText textStyle="title4">{`${t('youHave')} ${counted.join(` ${t('and')} `)}.`}</BCText>;
}
