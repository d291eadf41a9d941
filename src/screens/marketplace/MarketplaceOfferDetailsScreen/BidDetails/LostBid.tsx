import { BCCard, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { Dot } from '../../../../components/Dot';
import { useT } from '../../../../hooks/useT';
import type { SelectedMarketplaceRequest } from '../../../../reducers/selectedMarketplaceRequest';
import { themeColors } from '../../../../utils/themeColors';
import { BidStats } from './BidStats';
import { LostBidTips } from './LostBidTips';
import { TimeAndInstantBidPill } from './TimeAndInstantBidPill';

export function LostBid({ offer }: { offer: SelectedMarketplaceRequest }) {
  const t = useT();
  const text = (key: string) => t(`marketplaceFlow.details.${key}`);
  const { winningBidInformation: winning, losingBidInformation: losing, currency } = offer;
  if (!winning || !losing) return null;
  return (
    <BCCard mb="2">
      <BCCard.Content p="2">
        <View style={styles.winning}>
          <BCText textStyle="headline1">{text('winningBid')}</BCText>
          <BidStats stats={winning} currency={currency} isWinningBid />
        </View>
        <View style={styles.own}>
          <View style={styles.row}>
            <BCText textStyle="headline1">{t('withColon', { label: text('myBid') })}</BCText>
            <Dot color={themeColors.red} label={text('status.lost')} />
          </View>
          <TimeAndInstantBidPill offer={offer} />
          <BidStats stats={losing} currency={currency} />
          <LostBidTips />
        </View>
      </BCCard.Content>
    </BCCard>
  );
}

const styles = StyleSheet.create({
  winning: { padding: 12, borderWidth: 1, borderRadius: 4, borderColor: themeColors.main },
  own: { paddingTop: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
