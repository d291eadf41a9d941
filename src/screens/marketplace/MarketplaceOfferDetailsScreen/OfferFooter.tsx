import { BCButton, BCLink } from '@brcv/brindlecove-shared-react';
import { ActivityIndicator } from 'react-native';
import { ScreenFooter } from '../../../components/ScreenFooter';
import { useT } from '../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { useAppSelector } from '../../../reducers/store';
import { marketplaceOfferDetailsScreenTestIds as ids } from '../../../utils/marketplaceTestIds';
import { navigate } from '../../../utils/navigation';
import { setTestId } from '../../../utils/testIds';
import { themeColors } from '../../../utils/themeColors';

type OfferFooterProps = { offer: SelectedMarketplaceRequest; isLinkLoading: boolean; bid: () => void; reject: () => void };

export function OfferFooter({ offer, isLinkLoading, bid, reject }: OfferFooterProps) {
  const t = useT();
  const isMarketplaceCleaner = useAppSelector((state) => state.contractor.isMarketplaceCleaner);
  const { offerType, isOfferFromAdmin } = offer;
  const text = (key: string) => t(`marketplaceFlow.bidding.${key}`);

  if (!isMarketplaceCleaner && !isOfferFromAdmin) {
    return (
      <ScreenFooter>
        <BCButton {...setTestId(ids.JOIN_MARKETPLACE_BUTTON)} fullwidth thin onPress={joinMarketplace}>
          {t('marketplaceFlow.details.joinOurMarketplace')}
        </BCButton>
      </ScreenFooter>
    );
  }
  if (offerType !== 'pending' && offerType !== 'bid_sent') return null;
  const isNew = offerType === 'pending';
  return (
    <ScreenFooter double>
      <BCButton {...setTestId(ids.BID_BUTTON)} fullwidth thin onPress={bid}>
        {isLinkLoading ? <ActivityIndicator size="small" color={themeColors.white} /> : text(isNew ? 'bidNow' : 'adjustBid')}
      </BCButton>
      <BCLink {...setTestId(ids.REJECT_OR_CANCEL_BUTTON)} color="red" mt="3" onPress={reject}>
        {text(isNew ? 'rejectOffer' : 'cancelBid')}
      </BCLink>
    </ScreenFooter>
  );
}

const joinMarketplace = () => navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceApplicationListScreen' }, { isOutside: false });
