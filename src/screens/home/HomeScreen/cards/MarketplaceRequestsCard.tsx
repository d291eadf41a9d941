/*
 * Lists marketplace offers on the home screen, or replaces the list with a link to join the
 * marketplace. The offers come from the parent, while the contractor's progress in the store
 * decides what is shown and where a press leads.
 */
import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { OfferCardBody } from '../../../../components/OfferCardBody';
import { useT } from '../../../../hooks/useT';
import { useAppSelector } from '../../../../reducers/store';
import type { HomeOffer } from '../../../../services/home';
import { redirectToLink } from '../../../../services/magicLinks';
import { logError } from '../../../../utils/logError';
import { navigate } from '../../../../utils/navigation';
import { homeScreenTestIds, setTestId } from '../../../../utils/testIds';
import { HomeCard } from './HomeCard';
import { Rows } from './Rows';

/** Latest marketplace offers, for cleaners who have finished their application. */
export function MarketplaceRequestsCard({ marketplaceOffers }: { marketplaceOffers?: HomeOffer[] | null }) {
  const t = useT();
  const { finishedApplication, allRequirements, isMarketplaceCleaner } = useAppSelector((state) => state.contractor);
  // Null, undefined and an empty list all hide the card, so its header never stands above nothing.
  if (!finishedApplication || !marketplaceOffers?.length) return null;

  const more = {
    label: t('textCollapsible.showMore'),
    open: openMarketplace,
    testId: homeScreenTestIds.MARKETPLACE_OFFERS_CARD_SHOW_MORE,
  };
  // The join link appears only if both flags are false. With `allRequirements` false but
  // `isMarketplaceCleaner` true, the offers are listed.
  return (
    <HomeCard title={t('homeScreen.marketplaceRequests')} more={more}>
      {!allRequirements && !isMarketplaceCleaner ? (
        <TouchableOpacity accessibilityRole="link" style={styles.join} onPress={joinMarketplace}>
          <BCText textStyle="title4" color="main">
            {t('marketplaceFlow.details.joinOurMarketplace')}
          </BCText>
        </TouchableOpacity>
      ) : (
        <Rows items={marketplaceOffers} Row={OfferRow} rowHeight={105} />
      )}
    </HomeCard>
  );
}

/**
 * Each row reads the store itself, so `Rows` needs to pass only the item and its index. The index
 * makes the test id unique within the list.
 */
function OfferRow({ item: offer, index }: { item: HomeOffer; index: number }) {
  const canBid = useAppSelector(({ contractor }) => contractor.finishedApplication && contractor.finishedAccountSetup);
  const open = () => {
    // An offer created by an admin opens its details even if the account setup is unfinished.
    // Other offers then lead to the general marketplace screen instead.
    if (canBid || offer.isCreatedByAdmin) navigate('MarketplaceOfferDetailsScreen', { requestId: offer.id, load: true });
    else openMarketplace();
  };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={open}
      {...setTestId(`${homeScreenTestIds.MARKETPLACE_OFFERS_CARD_SINGLE_OFFER}-${index}`)}
    >
      <OfferCardBody isOnHomeScreen offer={offer} />
    </TouchableOpacity>
  );
}

const openMarketplace = () => navigate({ stack: 'MarketplaceStack', screen: 'MarketplaceScreen' });
/**
 * The redirect is asynchronous and nobody awaits it, so a failure is logged here rather than
 * becoming an unhandled rejection. The user sees no message from this code.
 */
const joinMarketplace = () => redirectToLink('/marketplace-application/').catch(logError);

const styles = StyleSheet.create({ join: { minHeight: 44, alignItems: 'center', justifyContent: 'center' } });
