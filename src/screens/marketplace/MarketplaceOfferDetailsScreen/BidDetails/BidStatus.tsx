import { BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { Dot } from '../../../../components/Dot';
import { PulsatingIcon } from '../../../../components/PulsatingIcon';
import { useExpiry } from '../../../../hooks/useExpiry';
import { useT } from '../../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../../reducers/selectedMarketplaceRequest';
import { themeColors } from '../../../../utils/themeColors';

export function BidStatus({ offer }: { offer: SelectedMarketplaceRequest }) {
  const t = useT();
  const expiry = useExpiry(offer);
  if (offer.offerType === 'bid_sent') {
    return (
      <View style={styles.row}>
        <PulsatingIcon icon="clock" color={themeColors.red} />
        <BCText textStyle="body2">{expiry}</BCText>
      </View>
    );
  }
  if (offer.offerType === 'expired') return <Dot color={themeColors.gray} label={t('marketplaceFlow.details.status.expired')} />;
  if (offer.offerType === 'accepted')
    return <Dot color={themeColors.greenCompleted} label={t('marketplaceFlow.details.status.accepted')} />;
  return null;
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 2 } });
