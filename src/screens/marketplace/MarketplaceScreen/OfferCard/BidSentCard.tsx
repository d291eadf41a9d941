import { BCButton, BCText } from '@brcv/brindlecove-shared-react';
import { StyleSheet, View } from 'react-native';
import { PulsatingIcon } from '../../../../components/PulsatingIcon';
import { useFromNow } from '../../../../hooks/useFromNow';
import { useT } from '../../../../hooks/useT';
import { getPriceString } from '../../../../utils/bidding';
import { marketplaceScreenTestIds as ids } from '../../../../utils/marketplaceTestIds';
import { setTestId } from '../../../../utils/testIds';
import { themeColors } from '../../../../utils/themeColors';
import type { OfferCardProps } from '.';
import { CardBody } from './CardBody';
import { CardFoot, CardFrame } from './CardFrame';
import { cardTestIds } from './cardTestIds';

/** The host hasn't answered yet. */
export function BidSentCard({ offer, testIdIndex, onOfferPress }: OfferCardProps) {
  const t = useT();
  const fromNow = useFromNow();
  const { card, part } = cardTestIds(testIdIndex);
  return (
    <CardFrame>
      <CardBody offer={offer} testId={card} onPress={onOfferPress} />
      <CardFoot>
        <View style={styles.row}>
          <BCText textStyle="headline1">{getPriceString(offer, t)}</BCText>
          <View style={styles.expiry}>
            <PulsatingIcon icon="clock" color={themeColors.red} />
            <BCText {...setTestId(part(ids.STATUS))} textStyle="body2">
              {`${t(offer.expired ? 'expired' : 'expires')} ${fromNow(offer.expiresAt)}`}
            </BCText>
          </View>
        </View>
        <BCButton {...setTestId(part(ids.BID_DETAILS))} thin fullwidth onPress={onOfferPress}>
          {t('marketplaceFlow.details.bidDetails')}
        </BCButton>
      </CardFoot>
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  expiry: { flexDirection: 'row', alignItems: 'center' },
});
