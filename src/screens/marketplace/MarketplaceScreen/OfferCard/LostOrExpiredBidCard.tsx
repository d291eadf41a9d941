import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { Dot } from '../../../../components/Dot';
import { useT } from '../../../../hooks/useT';
import { getPriceString } from '../../../../utils/bidding';
import { marketplaceScreenTestIds as ids } from '../../../../utils/marketplaceTestIds';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import type { OfferCardProps } from '.';
import { CardBody } from './CardBody';
import { CardFoot, CardFrame } from './CardFrame';
import { cardTestIds } from './cardTestIds';

/** It is over: the host chose somebody else, or nobody. */
export function LostOrExpiredBidCard({ offer, testIdIndex, onOfferPress }: OfferCardProps) {
  const t = useT();
  const { card, part } = cardTestIds(offer.id ? testIdIndex : undefined);
  const isExpired = offer.offerType === 'expired';
  return (
    <CardFrame backgroundColor={themeColors.lightGreyCard}>
      <CardBody offer={offer} testId={card} onPress={onOfferPress} />
      <CardFoot>
        <View style={styles.row}>
          <BCText {...setTestId(part(ids.BID_PRICE))} textStyle="headline1">
            {getPriceString(offer, t)}
          </BCText>
          <View style={styles.status}>
            <Dot color={isExpired ? themeColors.gray : themeColors.red} />
            <BCText {...setTestId(part(ids.STATUS))} textStyle="body2">
              {t(`marketplaceFlow.details.${isExpired ? 'status.expired' : 'lostBid'}`)}
            </BCText>
          </View>
        </View>
        <BCButton {...setTestId(part(ids.BID_DETAILS))} thin fullwidth outlined bg="white" onPress={onOfferPress}>
          {t('marketplaceFlow.details.bidDetails')}
        </BCButton>
      </CardFoot>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  status: { flexDirection: 'row', alignItems: 'center' },
});
