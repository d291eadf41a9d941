import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { BackArrowButton } from '../../../components/BackArrowButton';
import { useT } from '../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { navigate } from '../../../utils/navigation';
import type { Translate } from '../../../utils/translation';

/** Sets the header. After a bid (`backToOffers`), the back arrow opens the list of offers. */
export function useDetailsHeader(offer: SelectedMarketplaceRequest | undefined, backToOffers: boolean) {
  const t = useT();
  const navigation = useNavigation();
  const title = titleOf(offer, t);
  useLayoutEffect(() => {
    const goBack = () => {
      if (backToOffers) navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' }, { refresh: true });
      else navigation.goBack();
    };
    navigation.setOptions({
      title,
      headerLeft: () => <BackArrowButton testId="marketplace-offers-new-offer-modal-button-back" onPress={goBack} />,
    });
  }, [navigation, title, backToOffers]);
}

const stages: Readonly<Record<string, string | undefined>> = { accepted: 'acceptedBid', expired: 'expiredBid', lost: 'lostBid' };

function titleOf(offer: SelectedMarketplaceRequest | undefined, t: Translate) {
  if (!offer) return t('marketplaceFlow.offer');
  const stage = stages[offer.offerType];
  if (stage) return t(`marketplaceFlow.details.${stage}`);
  if (!offer.cityStateOnly) return t('marketplaceFlow.offer');
  return offer.status === 'PENDING' ? t('marketplaceFlow.details.newOffer') : t('marketplaceFlow.details.bidFor', { name: offer.hostName });
}
