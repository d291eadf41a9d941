import { BCCard, BCDivider, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { IconLine } from '../../../components/IconLine';
import { JoinMarketplaceCard } from '../../../components/JoinMarketplaceCard';
import { StaticMapImage } from '../../../components/StaticMapImage';
import { useFromNow } from '../../../hooks/useFromNow';
import { useT } from '../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../reducers/selectedMarketplaceRequest';
import { BidDetails } from './BidDetails';
import { OfferFacts } from './OfferFacts';
import { OfferInformation } from './OfferInformation';

export function OfferDetails({ offer }: { offer: SelectedMarketplaceRequest }) {
  const t = useT();
  const fromNow = useFromNow();
  const { offerType, latitude, longitude } = offer;
  return (
    <View style={styles.body}>
      {offerType === 'pending' && (
        <IconLine icon="clock" textStyle="headline1" style={styles.sent}>
          {fromNow(offer.sentAt)}
        </IconLine>
      )}
      {offerType !== 'pending' && offerType !== 'teased' && <BidDetails offer={offer} />}
      <BCCard>
        <BCCard.Content p="2">
          {offerType !== 'lost' && offerType !== 'expired' && (
            <>
              <OfferInformation offer={offer} />
              <BCDivider light />
            </>
          )}
          <BCText textStyle="title3" mb="2">
            {t('marketplaceFlow.details.offerDetails')}
          </BCText>
          <StaticMapImage coordinates={{ latitude, longitude }} zoom={14} radius={0.5} withCircle wider pressDisabled />
          <OfferFacts offer={offer} />
        </BCCard.Content>
      </BCCard>
      {offerType === 'teased' && <JoinMarketplaceCard isOnDetailsScreen mt="2" />}
    </View>
  );
}

const styles = StyleSheet.create({ body: { padding: 8 }, sent: { marginBottom: 8 } });
