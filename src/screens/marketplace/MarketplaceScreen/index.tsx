import { BCTab } from '@brcv/brindlecove-shared-react';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useRouteParams } from '../../../hooks/useRouteParams';
import { useT } from '../../../hooks/useT';
import { headerWithoutBorderStyle } from '../../../navigation/constants';
import { useAppSelector } from '../../../reducers/store';
import { marketplaceScreenTestIds } from '../../../utils/marketplaceTestIds';
import { navigate } from '../../../utils/navigation';
import { themeColors } from '../../../utils/themeColors';
import { AcceptedBids } from './AcceptedBids';
import { AccountSetup } from './AccountSetup';
import { CongratsAccountSetupFinishedModal } from './CongratsAccountSetupFinishedModal';
import { OffersAndBids } from './OffersAndBids';
import { useMarketplaceOffers } from './useMarketplaceOffers';

export type MarketplaceParams = { isFromSignUp?: boolean; openWelcomeCallModal?: boolean; refresh?: boolean };

/** The marketplace tab: an introduction until the application is complete, then the account setup, then the offers. */
export function Marketplace() {
  const t = useT();
  const navigation = useNavigation();
  const params = useRouteParams<'MarketplaceScreen'>();
  const { isFromSignUp } = params ?? {};
  const {
    finishedApplication,
    finishedAccountSetup,
    allRequirements,
    isMarketplaceCleaner,
    isBannedFromMarketplace,
    shouldSeeAccountSetupCongrats,
  } = useAppSelector((state) => state.contractor);
  const unreadOffersCount = useAppSelector((state) => state.offers.unreadOffersCount);
  const ardenicOffer = useMarketplaceOffers();

  const title = t(allRequirements && finishedAccountSetup ? 'marketplaceRequests' : 'marketplace');
  const isFlat = isMarketplaceCleaner || Boolean(allRequirements && !finishedAccountSetup);
  useLayoutEffect(() => {
    navigation.setOptions({ title, headerStyle: isFlat ? headerWithoutBorderStyle : undefined, headerLeft: () => null });
  }, [navigation, title, isFlat]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: must run each time that the screen is opened with parameters
  useEffect(() => {
    if (isFromSignUp) navigate({ stack: 'HomeStack', screen: 'HomeScreen' });
  }, [params]);

  if (!finishedApplication) {
    return (
      <View style={styles.screen}>
        <OffersAndBids ardenicOffer={ardenicOffer} />
      </View>
    );
  }
  if (!finishedAccountSetup) return <AccountSetup />;

  const items = [
    {
      key: 'offers-bids',
      name: t('marketplaceFlow.offersAndBids'),
      testId: marketplaceScreenTestIds.BIDS_AND_OFFERS_TAB,
      counter: isBannedFromMarketplace ? 0 : Math.max(0, unreadOffersCount),
      render: () => <OffersAndBids ardenicOffer={ardenicOffer} />,
    },
    {
      key: 'accepted',
      name: t('marketplaceFlow.acceptedBids'),
      testId: marketplaceScreenTestIds.ACCEPTED_OFFERS_TAB,
      render: () => <AcceptedBids />,
    },
  ];
  return (
    <View style={styles.screen}>
      <BCTab items={items} tabHeaderProps={{ bg: 'white', px: '2' }} tabContentProps={{ flex: 1 }} />
      <CongratsAccountSetupFinishedModal visible={shouldSeeAccountSetupCongrats} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: themeColors.screen } });
