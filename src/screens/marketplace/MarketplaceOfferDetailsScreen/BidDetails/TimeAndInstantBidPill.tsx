import { StyleSheet, View } from 'react-native';
import { IconLine } from '../../../../components/IconLine';
import { useFormatDate } from '../../../../hooks/useFormatDate';
import { useT } from '../../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../../reducers/selectedMarketplaceRequest';
import { themeColors } from '../../../../utils/themeColors';
import { InstantBidPill } from './InstantBidPill';

export function TimeAndInstantBidPill({ offer }: { offer: SelectedMarketplaceRequest }) {
  const t = useT();
  const formatDate = useFormatDate();
  const sent = `${t('sent')} ${offer.bidAt ? formatDate(offer.bidAt, 'LLL') : ''}`;
  return (
    <View style={[styles.parts, offer.offerType !== 'lost' && styles.sideBySide]}>
      {offer.isInstantBid && <InstantBidPill />}
      {offer.sentAt && (
        <IconLine icon="clock" iconSize={14} iconColor={themeColors.greyCard} textStyle="body2" style={styles.time}>
          {sent}
        </IconLine>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  parts: { gap: 8, marginVertical: 8 },
  sideBySide: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  time: { flexGrow: 1, minWidth: 200 },
});
